import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { leaveFirstPage } from '@/platform/firstPage';

const MARK = 'first-usable-screen';

let isMarked = false;
let wait: Promise<void> | undefined;
let startTheRest = () => {};

/** Ends once the customer can do something, and has at hand what most do next. */
export const firstScreenIsUsable = new Promise<void>((resolve) => {
  startTheRest = resolve;
});

/**
 * Tells measurements, and whoever waits its turn, that the customer can do something. The code of the screen
 * that most open from here goes before all else.
 */
export function markFirstUsableScreen(loadNext: () => Promise<unknown> = async () => {}) {
  if (isMarked) return;
  isMarked = true;
  performance.mark?.(MARK);
  void leaveFirstPage();
  // The screen is drawn by now, but not shown: whatever starts before the next frame delays it.
  requestAnimationFrame(() => setTimeout(() => loadNext().then(startTheRest, startTheRest)));
}

/**
 * For what the first screen can do without. A start that takes long may need it all the same, and a
 * page that nobody looks at has no frames.
 */
export function afterFirstScreen(): Promise<void> {
  wait ??= new Promise((resolve) => setTimeout(resolve, ONE_SEC_IN_MS));
  return Promise.race([firstScreenIsUsable, wait]);
}
