import { moveFocus } from './moveFocus.web';
import { followHeading, HEADINGS } from './pageHeading.web';

/** By then the reader has followed the focus to the heading. */
const REMOVAL_MS = 1000;

/** What says how something has ended comes first, and the page's own before that of the application which it is a step of. */
const IN_ENDING = `[data-ending] ${HEADINGS}`;
const FIRST_HEARD = [IN_ENDING, 'h1', HEADINGS];

let stopLooking = () => {};

let outside: HTMLElement | undefined;
let removal: ReturnType<typeof setTimeout>;

/**
 * Takes the focus for a moment before a heading does. Readers move by themselves to the first thing of a new page, and say
 * nothing when that gets the focus then: it has to come from elsewhere. This says nothing itself, as its name is a space
 * without width, and as nothing outside the body counts as clickable.
 */
export function placeOutside(): HTMLElement {
  clearTimeout(removal);
  if (!outside) {
    outside = document.createElement('span');
    outside.tabIndex = -1;
    outside.setAttribute('role', 'group');
    outside.setAttribute('aria-label', '\u200b');
    outside.style.cssText =
      'display: block; position: fixed; width: 1px; height: 1px; outline: none';
  }
  if (!outside.isConnected) document.documentElement.prepend(outside);
  return outside;
}

/** Whoever reads a page from its top would come by the element outside, and hear nothing. */
export function removeOutside() {
  clearTimeout(removal);
  removal = setTimeout(() => document.activeElement !== outside && outside?.remove(), REMOVAL_MS);
}

export const isOutside = (element: unknown) => outside !== undefined && element === outside;

/**
 * Brings a lost focus to the first heading that can be seen, once there is one: whoever listens hears where they are,
 * or how what they did has ended.
 * Whatever takes the focus meanwhile keeps it, and so does who has pressed something.
 */
export function focusHeading(): void {
  stopLooking();
  // By the time that it is told, fields that take the focus by themselves have it.
  const stopFollowing = followHeading(FIRST_HEARD, (heading) => {
    const isEnding = heading?.matches(IN_ENDING);
    if (!isFocusLost() && !(isOnTitle() && (isEnding || !heading))) return stop();
    if (!heading) return;
    const elsewhere = placeOutside();
    if (document.activeElement !== elsewhere) elsewhere.focus({ preventScroll: true });
    else if (moveFocus(heading as never)) stop();
  });
  const stop = () => {
    stopFollowing();
    document.body.removeEventListener('click', stop, true);
    removeOutside();
  };
  // Not what is clicked in the document's head, which makes an iPhone vibrate. Many of them call that a press by hand.
  document.body.addEventListener('click', stop, true);
  stopLooking = stop;
}

/** In browsers a header's title takes the focus as it shows, which may be with the page that says how something has ended. */
function isOnTitle(): boolean {
  const { activeElement } = document;
  return Boolean(activeElement?.matches(HEADINGS) && !activeElement.matches(IN_ENDING));
}

/** The focus isn't lost while a host page that holds the app in a frame has it. */
export function isFocusLost(): boolean {
  const { activeElement, body } = document;
  if (window.parent !== window && !document.hasFocus()) return false;
  if (!activeElement || activeElement === body || isOutside(activeElement)) return true;
  return !activeElement.checkVisibility();
}
