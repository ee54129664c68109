const findStart = (): string => window.history.state?.start ?? window.location.href;

/**
 * For a page that a partner's visitor leaves, and that the browser may keep for "Back" as it was. Whoever goes back,
 * maybe the next customer, begins anew where the partner's link leads.
 */
export function restartWhenShownAgain() {
  const start = findStart();
  document.body.hidden = true;
  window.addEventListener('pageshow', () => window.location.replace(start), { once: true });
}

/** The same for a page that its visitor has left open. */
export function restartPage() {
  restartWhenShownAgain();
  window.location.replace(findStart());
}
