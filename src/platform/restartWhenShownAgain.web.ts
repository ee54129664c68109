/**
 * For a page that a partner's visitor leaves, and that the browser may keep for "Back" as it was. Whoever goes back,
 * maybe the next customer, begins anew where the partner's link leads.
 */
export function restartWhenShownAgain() {
  const start = window.history.state?.start ?? window.location.href;
  document.body.hidden = true;
  window.addEventListener('pageshow', () => window.location.replace(start), { once: true });
}
