import { isIframe } from '@/platform/os';

/**
 * When a partner's shop goes on, the browser may keep its page for "Back", with the app in its frame as it was.
 * Whoever goes back, maybe the next customer, begins anew where the partner's link leads.
 */
export function restartWhenShownAgain() {
  if (!isIframe()) return;
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    document.body.hidden = true;
    window.location.replace(window.history.state?.start ?? window.location.href);
  });
}
