import type { HostInstance } from 'react-native';

export const HEADINGS = ':is(h1, h2, h3, h4, h5, h6, [role=heading])';

/** Gives the element the page's focus, and tells whether it has it. */
export function moveFocus(instance: HostInstance): boolean {
  const element = instance as unknown as HTMLElement;
  const hasFocus = () => element.contains(document.activeElement);
  // Someone quick is already at work in it.
  if (hasFocus()) return true;
  element.focus({ preventScroll: true });
  if (!hasFocus() && !element.hasAttribute('tabindex')) focusForOnce(element);
  // A plain box says nothing when it has the focus, but its heading does.
  if (document.activeElement === element && element.matches('div:not([role], [aria-label])')) {
    const heading = element.querySelector<HTMLElement>(HEADINGS);
    if (heading) focusForOnce(heading);
  }
  // A screen reader reads on from the caret, which would stay behind in what has closed. A field has one of its own.
  if (hasFocus() && !document.activeElement?.matches('input, textarea')) {
    getSelection()?.removeAllRanges();
  }
  return hasFocus();
}

/** For what can't be pressed: it takes the focus until that moves on, without a frame. */
function focusForOnce(element: HTMLElement) {
  const restore = () => element.removeAttribute('tabindex');
  element.addEventListener('blur', restore, { once: true });
  element.setAttribute('tabindex', '-1');
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  if (document.activeElement !== element) restore();
}
