import type { HostInstance } from 'react-native';

/** Gives the element the page's focus, and tells whether it has it. */
export function moveFocus(instance: HostInstance): boolean {
  const element = instance as unknown as HTMLElement;
  const hasFocus = () => element.contains(document.activeElement);
  // Someone quick is already at work in it.
  if (hasFocus()) return true;
  element.focus({ preventScroll: true });
  if (hasFocus() || element.hasAttribute('tabindex')) return hasFocus();

  // Nothing can be pressed here, so it is made to take the focus for this once, without a frame.
  const restore = () => element.removeAttribute('tabindex');
  element.addEventListener('blur', restore, { once: true });
  element.setAttribute('tabindex', '-1');
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  if (!hasFocus()) restore();
  return hasFocus();
}
