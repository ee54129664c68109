/** The field in which the customer types now, also where another page's frame holds it, or chooses from a list. */
export const focusedInput = (): unknown =>
  document.activeElement?.matches('input, textarea, iframe, [role=combobox]')
    ? document.activeElement
    : document.querySelector('[role=combobox][aria-expanded=true]');
