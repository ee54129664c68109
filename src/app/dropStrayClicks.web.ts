const CONTROLS = 'a, button, [role]';

/** Fingers that press twice by habit are as quick, and stay as close. */
const QUICK_MS = 500;
const CLOSE_PX = 40;

type Press = { control: Element | null; start: PointerEvent; count: number };

/** A mouse's clicks are counted by the system. iPhones say of each tap that it is the first. */
const isRepeated = ({ start, count }: Press, { start: last }: Press) =>
  start.pointerType === 'mouse'
    ? count > 1
    : start.timeStamp - last.timeStamp < QUICK_MS &&
      Math.hypot(start.clientX - last.clientX, start.clientY - last.clientY) < CLOSE_PX;

/** Whoever types quickly presses one control after another, but finds the first still in its place. */
const isGone = ({ control, start }: Press) =>
  control !== null && !control.contains(document.elementFromPoint(start.clientX, start.clientY));

/**
 * Many people press twice whatever they press. When the first press has opened another page, the second one is for
 * nothing there: it would press the button that now stands in the same place, and pay unseen, or mark a word. The next one
 * is meant: some skip introductions by pressing on and on.
 */
export function dropStrayClicks() {
  let start: PointerEvent | undefined;
  let last: Press | undefined;
  let isStray = false;
  const drop = (event: MouseEvent) => {
    event.preventDefault();
    event.stopImmediatePropagation();
  };
  const hearStart = (event: PointerEvent) => {
    start = event;
  };
  const hearPress = (event: MouseEvent) => {
    const control = event.target instanceof Element ? event.target.closest(CONTROLS) : null;
    // Screen readers may press without a finger.
    const press = start && { control, start, count: event.detail };
    isStray = Boolean(
      press && last && control !== last.control && isRepeated(press, last) && isGone(last),
    );
    last = press;
    start = undefined;
    if (isStray) drop(event);
  };
  // Keys and the app itself click without a press, which counts as none.
  const hearClick = (event: MouseEvent) => {
    if (isStray && event.detail > 0) drop(event);
  };
  document.addEventListener('pointerdown', hearStart, true);
  document.addEventListener('mousedown', hearPress, true);
  document.addEventListener('click', hearClick, true);
}
