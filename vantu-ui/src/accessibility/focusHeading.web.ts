import { HEADINGS, moveFocus } from './moveFocus.web';

export { HEADINGS };

/** By the second look at a heading, fields that take the focus by themselves have it. */
const LOOK_MS = 300;
const MOST_LOOKS = 100;

let stopLooking = () => {};

/**
 * Brings a lost focus to the first heading that can be seen, once there is one: whoever listens hears where they are,
 * or how what they did has ended.
 * Whatever takes the focus meanwhile keeps it, and so does who has pressed something.
 */
export function focusHeading(): void {
  stopLooking();
  let looks = 0;
  let seen: HTMLElement | undefined;
  const look = () => {
    looks += 1;
    const before = seen;
    seen = findHeading();
    const isThere = seen !== undefined && seen === before && moveFocus(seen as never);
    if (isThere || looks === MOST_LOOKS) stop();
  };
  const timer = setInterval(() => (isFocusLost() ? look() : stop()), LOOK_MS);
  const stop = () => {
    clearInterval(timer);
    window.removeEventListener('click', stop, true);
  };
  window.addEventListener('click', stop, true);
  stopLooking = stop;
}

/** Not while a host page that holds the app in a frame has it. */
export function isFocusLost(): boolean {
  const { activeElement, body } = document;
  if (window.parent !== window && !document.hasFocus()) return false;
  return !activeElement || activeElement === body || !activeElement.checkVisibility();
}

const findHeading = () => findSeen(`[data-ending] ${HEADINGS}`) ?? findSeen(HEADINGS);

export const findSeen = (selector: string) =>
  Array.from(document.querySelectorAll<HTMLElement>(selector)).find(
    (heading) =>
      (heading.ariaLabel ?? heading.textContent)?.trim() &&
      !heading.closest('[aria-hidden=true]') &&
      isSeen(heading),
  );

/** Neither hidden nor under a loader, a dialog or another page. */
function isSeen(heading: HTMLElement): boolean {
  if (!heading.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
  const { left, top, width, height } = heading.getBoundingClientRect();
  const hit = document.elementFromPoint(left + width / 2, top + height / 2);
  return Boolean(hit && (hit.contains(heading) || heading.contains(hit)));
}
