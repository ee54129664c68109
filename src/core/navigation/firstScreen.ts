import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

const MARK = 'first-usable-screen';

let isMarked = false;
let patience: ReturnType<typeof setTimeout> | undefined;
let startTheRest = () => {};
const hasItsTurn = new Promise<void>((resolve) => {
  startTheRest = resolve;
});

/** Tells measurements, and whoever waits its turn, that the customer can do something. */
export function markFirstUsableScreen() {
  if (isMarked) return;
  isMarked = true;
  performance.mark?.(MARK);
  clearTimeout(patience);
  startTheRest();
}

/** For what the first screen can do without. A start that takes long may need it all the same. */
export function afterFirstScreen(): Promise<void> {
  if (!isMarked) patience ??= setTimeout(startTheRest, ONE_SEC_IN_MS);
  return hasItsTurn;
}
