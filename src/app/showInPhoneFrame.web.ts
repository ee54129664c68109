import { COLORS } from 'vantu-ui/theme/colors';
import { isWeb } from '@/platform/os';

const PHONE_WIDTH = 430;
const WIDEST_PHONE = 600;

/**
 * Puts the phone's app into a column of a phone's width when the browser's window is wider. A page
 * in a frame of its own has the right measures everywhere, which a narrow box wouldn't give it.
 */
export function showInPhoneFrame(): boolean {
  if (isWeb()) return false;
  hideScrollbars();
  const isFramed = window.self !== window.top;
  if (isFramed || window.innerWidth <= WIDEST_PHONE) return false;

  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; clipboard-read; clipboard-write; geolocation; web-share';
  frame.style.cssText = `display: block; width: ${PHONE_WIDTH}px; max-width: 100%; height: 100%; margin: auto; border: 0`;
  document.body.style.background = COLORS.colors.backgroundTertiary;
  document.body.replaceChildren(frame);
  frame.addEventListener('load', () => {
    const page = frame.contentDocument;
    const title = page?.querySelector('title');
    const copyTitle = () => {
      document.title = page?.title ?? '';
    };
    if (title) new MutationObserver(copyTitle).observe(title, { childList: true });
  });
  return true;
}

/** Phones have none, and those of a computer would take room from the pages. */
function hideScrollbars() {
  const style = document.createElement('style');
  style.textContent = '* { scrollbar-width: none; }';
  document.head.append(style);
}
