import { delay } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';

const MARK = 'first-usable-screen';

let isMarked = false;
let startTheRest = () => {};
const isUsable = new Promise<void>((resolve) => {
  startTheRest = resolve;
});

/** Tells measurements, and whoever waits its turn, that the customer can do something. */
export function markFirstUsableScreen() {
  if (isMarked) return;
  isMarked = true;
  performance.mark?.(MARK);
  startTheRest();
}

/** For what the first screen can do without. A start that takes long may need it all the same. */
export const afterFirstScreen = (): Promise<void> => Promise.race([isUsable, delay(ONE_SEC_IN_MS)]);
