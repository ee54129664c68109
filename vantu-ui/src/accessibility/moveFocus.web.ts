import type { HostInstance } from 'react-native';
import { HEADINGS } from './pageHeading.web';

/** Gives the element the page's focus, and tells whether it has it. */
export function moveFocus(instance: HostInstance): boolean {
  const element = instance as unknown as HTMLElement;
  const hasFocus = () => element.contains(document.activeElement);
  // Someone quick is already at work in it.
  if (hasFocus() || isSaidByDialog(element)) return true;
  element.focus({ preventScroll: true });
  if (!hasFocus() && !element.hasAttribute('tabindex')) focusForOnce(element);
  // A plain box says nothing when it has the focus, but its heading does. A dialog's box says the dialog's name.
  if (
    document.activeElement === element &&
    element.matches('div:not([role], [aria-label], [aria-modal][aria-label] > *)')
  ) {
    const heading = element.querySelector<HTMLElement>(HEADINGS);
    if (heading) focusForOnce(heading);
  }
  // A screen reader reads on from the caret, which would stay behind in what has closed. A field has one of its own.
  if (hasFocus() && !document.activeElement?.matches('input, textarea')) {
    getSelection()?.removeAllRanges();
  }
  return hasFocus();
}

/**
 * Readers say a dialog's name and text to who comes into it. On the dialog itself they would lose their place: the next
 * control was silent.
 */
export function enterDialog(dialog: HTMLElement): void {
  if (!dialog.ariaLabel) return void moveFocus(dialog as never);
  if (dialog.contains(document.activeElement)) return;
  const text = findDialogText(dialog);
  if (text) dialog.setAttribute('aria-describedby', text.id);
  focusForOnce(dialog.firstChild as HTMLElement);
  getSelection()?.removeAllRanges();
}

const findDialogText = (dialog: Element | null) => dialog?.querySelector('[data-dialog-text]');

/**
 * Who has just come into a dialog has heard its name, and would hear a title that says the same again. Who types in its
 * field already stays there.
 */
function isSaidByDialog(element: HTMLElement): boolean {
  const { activeElement } = document;
  const dialog = element.closest('[aria-modal]');
  if (!dialog?.contains(activeElement)) return false;
  if (element.matches(HEADINGS) && activeElement?.matches('input, textarea')) return true;
  if (activeElement !== dialog.firstChild) return false;
  const title = element.matches(HEADINGS) ? element : element.querySelector(HEADINGS);
  return !title || title.textContent === dialog.ariaLabel;
}

/** For what can't be pressed: it takes the focus until that moves on, without a frame. */
function focusForOnce(element: HTMLElement) {
  // A question that took another's place in its dialog is heard with its text, as the first one was.
  const text = element.matches(HEADINGS) && findDialogText(element.closest('[aria-modal]'));
  const restore = () => {
    element.removeAttribute('tabindex');
    if (text) element.removeAttribute('aria-describedby');
  };
  element.addEventListener('blur', restore, { once: true });
  if (text) element.setAttribute('aria-describedby', text.id);
  element.setAttribute('tabindex', '-1');
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  if (document.activeElement !== element) restore();
}
