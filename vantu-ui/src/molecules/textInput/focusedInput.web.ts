/** The field in which the customer types now, also where another page's frame holds it. */
export const focusedInput = (): unknown =>
  document.activeElement?.matches('input, textarea, iframe') ? document.activeElement : null;
