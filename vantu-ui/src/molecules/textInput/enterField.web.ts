import { placeOutside, removeOutside } from '../../accessibility/focusHeading.web';
import { findHeadingAbove } from '../../accessibility/pageHeading.web';
import { hasScreenKeyboard } from '../../atoms/PlatformTextInput.web';
import { isField } from './typedAhead.web';

/**
 * Gives the focus to the field with which a page begins, and the way to have it heard once the page has settled. Readers
 * that are still taking in a new page find the focus by themselves, and then say nothing of where it is. So until then
 * the field tells them that it is elsewhere.
 */
export function enterField(input: { focus: (options?: FocusOptions) => void }): () => void {
  // A sheet that is still on its way up would be torn out of its place.
  input.focus({ preventScroll: true });
  const field = document.activeElement;
  if (!isField(field)) return () => {};
  nameWithHeading(field);
  // On phones the keyboard that opens is heard, and the field with it.
  if (hasScreenKeyboard()) return () => {};
  const elsewhere = placeOutside();
  elsewhere.id = 'elsewhere';
  const leave = () => {
    const isFree = !field.hasAttribute(PLACE) && document.activeElement === field;
    if (isFree) field.setAttribute(PLACE, elsewhere.id);
  };
  const comeBack = () => {
    if (field.getAttribute(PLACE) === elsewhere.id) field.removeAttribute(PLACE);
  };
  leave();
  field.addEventListener('blur', comeBack, { once: true });
  removeOutside();
  return () => {
    // The caret alone has led some readers back, in silence, and from the field they hear of no step into it.
    comeBack();
    setTimeout(leave, STEP_MS);
    setTimeout(comeBack, 2 * STEP_MS);
    // Readers say nothing either when the place where they are vanishes, so it goes no sooner.
    removeOutside();
  };
}

/** Names an element in which the focus is said to be. */
const PLACE = 'aria-activedescendant';
/** Long enough for a browser to tell of each step. */
const STEP_MS = 100;

/**
 * The focus passes by the page's heading, so while it stays, the field's name begins with that: who listens hears what
 * the page asks before they type.
 */
function nameWithHeading(field: HTMLElement) {
  const label = field.getAttribute('aria-label');
  // A dialog's name is read out by itself.
  if (!label || field.closest('[aria-modal]')) return;
  const heading = findHeadingAbove(field);
  if (!heading || heading === label) return;
  const name = `${heading.replace(/\w$/, '$&.')} ${label}`;
  field.setAttribute('aria-label', name);
  const restore = () => {
    if (field.getAttribute('aria-label') === name) field.setAttribute('aria-label', label);
  };
  field.addEventListener('blur', restore, { once: true });
}
