import { isFocusLost } from '../../accessibility/focusHeading.web';

/** The field in which the customer types now, also where another page's frame holds it, or chooses from a list. */
export const focusedInput = (): unknown =>
  document.activeElement?.matches('input, textarea, iframe, [role=combobox]')
    ? document.activeElement
    : document.querySelector('[role=combobox][aria-expanded=true]');

/** Tells whether the customer has gone to a control since. What the page itself moves the focus to doesn't count. */
export function watchMoves() {
  const before = document.activeElement;
  const watch = new AbortController();
  let isUsed = false;
  const note = () => {
    isUsed = true;
  };
  for (const type of ['keydown', 'pointerdown']) {
    window.addEventListener(type, note, { capture: true, signal: watch.signal });
  }
  const hasMoved = () => {
    const now = document.activeElement as HTMLElement | null;
    return isUsed && now !== before && !isFocusLost() && now?.tabIndex === 0;
  };
  return { hasMoved, stopWatching: () => watch.abort() };
}
