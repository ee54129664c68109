const MARK = 'first-usable-screen';

let isMarked = false;

/** Tells measurements when the customer could first do something. */
export function markFirstUsableScreen() {
  if (isMarked) return;
  isMarked = true;
  performance.mark?.(MARK);
}
