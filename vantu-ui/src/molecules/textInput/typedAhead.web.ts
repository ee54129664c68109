import { isFocusLost, isOutside } from '../../accessibility/focusHeading.web';
import { areKeysHeld } from '../../overlay/useKeyHold.web';

/** Whoever has waited longer has seen that nothing came of it, and types anew. */
const LONGEST_WAIT_MS = 2000;

export const BACKSPACE = '\b';

/**
 * What is typed after a press while the field that it brings is still on its way: that gets all of it, not the end. It is
 * for nothing that another press brings, or Back.
 */
let typed = '';
let forgetting: ReturnType<typeof setTimeout>;
let hasTabbed = false;
/** What had the focus when the last key went down. */
let pressedAt: EventTarget | null = null;

export const isField = (element: unknown): element is HTMLElement =>
  element instanceof Element && element.matches('input, textarea');

/** Whether the customer has left for another control since their last press. */
export const hasGoneOn = () =>
  hasTabbed && !isFocusLost() && (document.activeElement as HTMLElement).tabIndex === 0;

/** Gives it to one place only. */
export function takeTypedAhead(): string {
  const text = typed;
  typed = '';
  return text;
}

export const forgetTypedAhead = () => void takeTypedAhead();

/** A Backspace that finds nothing left to erase is meant for what already stands where the keys go. */
const eraseLast = (text: string) =>
  text.replaceAll(BACKSPACE, '') ? text.slice(0, -1) : text + BACKSPACE;

function beginAnew() {
  forgetTypedAhead();
  hasTabbed = false;
}

/**
 * A key that is still down was meant for what had the focus when it was pressed: a code's last digit, held for long, was tried
 * as the passcode.
 */
function stopHeldKey(event: KeyboardEvent): boolean {
  const { key, target, repeat } = event;
  if (!repeat) pressedAt = target;
  if (target === pressedAt || (key.length > 1 && key !== 'Enter')) return false;
  event.preventDefault();
  event.stopImmediatePropagation();
  return true;
}

/** Browser extensions place fields of their own beside the app, which they may keep out of sight for it. */
const isOurs = (element: Element) =>
  element === document.body ||
  isOutside(element) ||
  element.closest('#root, body > [role=none]') !== null;

function noteKey(event: KeyboardEvent) {
  if (!isOurs(event.target as Element) || stopHeldKey(event)) return;
  const { key, target } = event;
  const isShortcut = event.ctrlKey || event.metaKey || event.altKey;
  if (isShortcut && !event.getModifierState('AltGraph')) return;
  if (['Enter', 'Escape', 'Tab'].includes(key) || isPress(event)) {
    beginAnew();
    hasTabbed = key === 'Tab';
  } else if (isField(target)) {
    hasTabbed = false;
  } else if (key.length === 1 || key === 'Backspace') {
    typed = key === 'Backspace' ? eraseLast(typed) : typed + key;
    clearTimeout(forgetting);
    forgetting = setTimeout(forgetTypedAhead, LONGEST_WAIT_MS);
    hasTabbed = false;
  }
}

/** A space is also a part of what is typed, unless it presses the control that has the focus. */
const isPress = ({ key, target }: KeyboardEvent) =>
  key === ' ' &&
  !areKeysHeld() &&
  (target as Element).matches('[tabindex="0"]:not([aria-busy=true], [aria-disabled=true])');

function fillIn({ target }: FocusEvent) {
  if (!typed || !isField(target)) return;
  // Once the field itself has taken note of the focus; no key comes between.
  queueMicrotask(() => {
    if (document.activeElement !== target) return;
    // One by one, as amounts and codes are made to be typed.
    for (const character of takeTypedAhead()) {
      document.execCommand(character === BACKSPACE ? 'delete' : 'insertText', false, character);
    }
  });
}

window.addEventListener('keydown', noteKey, true);
window.addEventListener('pointerdown', beginAnew, true);
// Readers press without a pointer. The page may also pass a press on, to what has taken the button's place.
window.addEventListener('click', ({ isTrusted }) => isTrusted && beginAnew(), true);
window.addEventListener('focusin', fillIn, true);
