// The page itself brings what newcomers first see (`public/index.html`), since the app's code takes
// longer to come. It looks as the app's own first screen, which takes its place without a flicker.

const PAGE = 'first-page';
const STARTS_ELSEWHERE = 'starts-elsewhere';

export const isFirstPageShown = () => document.getElementById(PAGE) !== null;

/** Shows the app's own screen, on which the customer goes on with what they did on the page. */
export async function leaveFirstPage() {
  const page = document.getElementById(PAGE);
  const root = document.getElementById('root');
  if (!page || !root) return;
  // Loaded already, but each has to be made ready for the screen again.
  await Promise.allSettled(Array.from(root.querySelectorAll('img'), (image) => image.decode()));
  if (!page.isConnected) return;

  const buttons = Array.from(page.querySelectorAll('button'));
  const ownButtons = root.querySelectorAll('button');
  const focused = ownButtons[buttons.indexOf(document.activeElement as HTMLButtonElement)];
  const pressed = ownButtons[buttons.findIndex((button) => button.ariaBusy === 'true')];
  page.remove();
  focused?.focus();
  pressed?.click();
}

/** Whoever is signed in, or comes back by passcode, begins elsewhere and shall not see it flash. */
export function setFirstPageForNextStart(isWanted: boolean) {
  try {
    if (isWanted) localStorage.removeItem(STARTS_ELSEWHERE);
    else localStorage.setItem(STARTS_ELSEWHERE, 'true');
  } catch {
    // A partner's frame, which may keep nothing, begins with a link and never has the page.
  }
}
