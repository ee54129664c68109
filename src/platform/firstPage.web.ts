import { isStartedByLink } from './links/systemLinks';

// The page itself brings what newcomers first see (`public/index.html`), since the app's code takes
// longer to come: the welcome screen, or what greets shoppers at a partner's checkout. It looks as the
// app's own first screen, which takes its place without a flicker.

const PAGE = 'first-page';
/** As long as the app has no more to show than these, the page says more. */
const LOADERS =
  '#root [role=progressbar], #root [aria-busy=true], [data-testid=fullscreen-loader-backdrop]';
const STARTS_ELSEWHERE = 'starts-elsewhere';

export const isFirstPageShown = () => document.getElementById(PAGE) !== null;

/** Shows the app's own screen, on which the customer goes on with what they did on the page. */
export async function leaveFirstPage() {
  const page = document.getElementById(PAGE);
  const root = document.getElementById('root');
  if (!page || !root) return;
  await isReady();
  // Loaded already, but each has to be made ready for the screen again.
  await Promise.allSettled(Array.from(root.querySelectorAll('img'), (image) => image.decode()));
  if (!page.isConnected) return;

  const buttons = Array.from(root.querySelectorAll('button')).filter((own) =>
    own.checkVisibility(),
  );
  const ownOf = (button: Element | null) =>
    buttons.find(
      (own) => own.textContent === button?.textContent && own.ariaLabel === button.ariaLabel,
    );
  const focused = page.contains(document.activeElement) && ownOf(document.activeElement);
  const pressed = ownOf(page.querySelector('button[aria-busy=true]'));
  page.remove();
  if (focused) focused.focus();
  pressed?.click();
}

/** Ends once the app has more to show than loaders. */
async function isReady() {
  // On the way to a link's screen it shows others for a moment, between two loaders.
  const calmMs = isStartedByLink() ? 500 : 0;
  let busyAt = performance.now();
  while (document.querySelector(LOADERS) || performance.now() - busyAt < calmMs) {
    if (document.querySelector(LOADERS)) busyAt = performance.now();
    await new Promise((again) => setTimeout(again, 50));
  }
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
