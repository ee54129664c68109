import { HEADINGS } from '../../accessibility/focusHeading.web';

/**
 * Gives the focus to the field with which a page begins. It passes by the page's heading, so while the focus stays, the
 * field's name begins with that: who listens hears what the page asks before they type.
 */
export function enterField(input: { focus: () => void }): void {
  input.focus();
  const field = document.activeElement;
  const label = field?.getAttribute('aria-label');
  // A dialog's name is read out by itself.
  if (!field || !label || field.closest('[aria-modal]')) return;
  const heading = findHeadingAbove(field);
  if (!heading || heading === label) return;
  const name = `${heading.replace(/\w$/, '$&.')} ${label}`;
  field.setAttribute('aria-label', name);
  const restore = () => {
    if (field.getAttribute('aria-label') === name) field.setAttribute('aria-label', label);
  };
  field.addEventListener('blur', restore, { once: true });
}

/** The first one in the smallest part of the page that has any before the field. */
function findHeadingAbove(field: Element): string | undefined {
  for (let part = field.parentElement; part; part = part.parentElement) {
    const heading = Array.from(part.querySelectorAll<HTMLElement>(HEADINGS)).find(
      (each) =>
        each.checkVisibility() &&
        !each.closest('[aria-hidden=true]') &&
        each.compareDocumentPosition(field) & Node.DOCUMENT_POSITION_FOLLOWING,
    );
    if (heading) return (heading.getAttribute('aria-label') ?? heading.textContent).trim();
  }
}

/** A screen reader that is still taking in a new page misses a focus that comes with it. */
export function afterPaint(run: () => void): () => void {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(run);
  });
  return () => cancelAnimationFrame(frame);
}
