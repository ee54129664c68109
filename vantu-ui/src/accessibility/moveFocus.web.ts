import type { HostInstance } from 'react-native';

/** Gives the element the page's focus; one that takes none by itself is made able to for that. */
export function moveFocus(instance: HostInstance) {
  const element = instance as unknown as HTMLElement;
  // Someone quick is already at work in it.
  if (element.contains(document.activeElement)) return;
  if (!element.hasAttribute('tabindex')) {
    element.setAttribute('tabindex', '-1');
    // Nothing can be pressed here, so there is nothing to frame.
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}
