const CONTROLS = 'a, button, [role]';

type Press = { control: Element | null; x: number; y: number };

/** Whoever presses neighbors quickly means both, but finds the first still in its place. */
const isGone = ({ control, x, y }: Press) =>
  control !== null && !control.contains(document.elementFromPoint(x, y));

/**
 * Many people double-click whatever they press. When the first click has opened another page, the second one is for
 * nothing there: it would pass a page that nobody has read, or mark a word. A third one is meant: some skip introductions
 * by pressing on and on. What can't be taken back doesn't rely on this (`CarefulButton`): some phones count no taps.
 */
export function dropStrayClicks() {
  let first: Press | undefined;
  const hear = (event: MouseEvent) => {
    if (event.detail !== 2) {
      const control = event.target instanceof Element ? event.target.closest(CONTROLS) : null;
      first = { control, x: event.clientX, y: event.clientY };
    } else if (first && isGone(first)) {
      event.preventDefault();
      event.stopImmediatePropagation();
    }
  };
  document.addEventListener('mousedown', hear, true);
  document.addEventListener('click', hear, true);
}
