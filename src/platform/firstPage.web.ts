import { inTime } from './inTime';

// The page itself brings what newcomers first see (`public/index.html`), since the app's code takes
// longer to come: the welcome screen, or what greets shoppers at a partner's checkout. It looks as the
// app's own first screen, which takes its place without a flicker.

const PAGE = 'first-page';
/**
 * As long as the app has no more to show than these, the page says more. A busy button is part of a screen, and a
 * list that can be pulled down always has a hidden one.
 */
const LOADERS =
  '#root [role=progressbar]:not([aria-hidden=true] *), #root [aria-busy=true]:not(button), [data-testid=fullscreen-loader-backdrop]';
/** Links within a text have the role alone. */
const BUTTON = '[role^=button]';
const STARTS_ELSEWHERE = 'starts-elsewhere';

/** Not by its words: browsers translate them, and those of the app's own screen later. */
const nameOf = (button: Element) =>
  button.getAttribute('data-dd-action-name') ?? button.getAttribute('data-testid');

const aMoment = () => new Promise((goOn) => setTimeout(goOn, 50));

export const isFirstPageShown = () => document.getElementById(PAGE) !== null;

/** Shows the app's own screen, on which the customer goes on with what they did on the page. */
export async function leaveFirstPage() {
  const page = document.getElementById(PAGE);
  const root = document.getElementById('root');
  if (!page || !root) return;
  const getButtons = () =>
    Array.from(root.querySelectorAll<HTMLElement>(BUTTON)).filter((own) => own.checkVisibility());
  // On the way to its first screen the app shows loaders, and for moments nothing.
  while (page.isConnected && (document.querySelector(LOADERS) || getButtons().length === 0))
    await aMoment();
  // Loaded already, but each has to be made ready for the screen again. One that never came keeps nobody waiting.
  const pictures = Array.from(root.querySelectorAll('img'), (image) => image.decode());
  await inTime(Promise.allSettled(pictures), 1000).catch(() => {});
  if (!page.isConnected) return;

  const buttons = getButtons();
  const ownOf = (button: Element | null) =>
    button && buttons.find((own) => nameOf(own) === nameOf(button));
  const focused = page.contains(document.activeElement) && ownOf(document.activeElement);
  const pressed = ownOf(page.querySelector(`${BUTTON}[aria-busy=true]`));
  page.remove();
  if (focused) focused.focus();
  if (!pressed) return;
  // One that still waits for something would swallow the press.
  while (pressed.isConnected && pressed.ariaBusy === 'true') await aMoment();
  // It shows that it can be pressed a moment before it can.
  await aMoment();
  pressed.click();
}

/** Shows what there is of an app that can't be drawn, which has nothing to press. */
export const removeFirstPage = () => document.getElementById(PAGE)?.remove();

/** Whoever is signed in, or comes back by passcode, begins elsewhere and shall not see it flash. */
export function setFirstPageForNextStart(isWanted: boolean) {
  try {
    if (isWanted) localStorage.removeItem(STARTS_ELSEWHERE);
    else localStorage.setItem(STARTS_ELSEWHERE, 'true');
  } catch {
    // A partner's frame, which may keep nothing, begins with a link and never has the page.
  }
}
