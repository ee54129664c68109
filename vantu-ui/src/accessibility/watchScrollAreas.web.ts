import { isOutside } from './focusHeading.web';
import { HEADINGS } from './pageHeading.web';

const STOPS = ':is(a[href], button, input, textarea, select, iframe, [tabindex="0"])';

/** By then what a press or a new page has brought is there. */
const SETTLED_MS = 500;

/**
 * Browsers stop at every area that scrolls, which then has no name to be heard. Where something in it takes the focus,
 * the keys scroll it from there. An area of text alone is a stop, for who has no mouse, by the name of its heading.
 */
export function watchScrollAreas(): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const tendSoon = ({ target }: FocusEvent) => {
    clearTimeout(timer);
    // From there it goes on to a heading.
    if (!isOutside(target)) timer = setTimeout(tendScrollAreas, SETTLED_MS, false);
  };
  const tendNow = ({ key }: KeyboardEvent) => {
    if (key === 'Tab') tendScrollAreas(true);
  };
  window.addEventListener('keydown', tendNow, true);
  window.addEventListener('focusin', tendSoon);
  return () => {
    clearTimeout(timer);
    window.removeEventListener('keydown', tendNow, true);
    window.removeEventListener('focusin', tendSoon);
  };
}

/** Those within others come first: they may be stops in these. */
function tendScrollAreas(isTabPressed: boolean) {
  for (const area of Array.from(document.querySelectorAll('div')).reverse()) {
    const hasMore = area.scrollHeight > area.clientHeight || area.scrollWidth > area.clientWidth;
    if ((hasMore || area.hasAttribute('tabindex')) && canScroll(area)) {
      tend(area, hasMore, isTabPressed);
    }
  }
}

function canScroll(element: HTMLElement): boolean {
  const { overflowX, overflowY } = getComputedStyle(element);
  return [overflowX, overflowY].some((overflow) => overflow === 'auto' || overflow === 'scroll');
}

function tend(area: HTMLElement, hasMore: boolean, isTabPressed: boolean) {
  const isStop = hasMore && !area.querySelector(STOPS);
  // Who has just heard a heading in it would hear that again, and the area's name. Only Tab leads to the area itself.
  if (isStop && !isTabPressed && area.contains(document.activeElement)) return;
  const tabIndex = isStop ? 0 : -1;
  if (area.getAttribute('tabindex') !== `${tabIndex}`) area.tabIndex = tabIndex;
  if (!isStop) return;
  area.role ??= 'group';
  area.ariaLabel ??= area.querySelector(HEADINGS)?.textContent ?? document.title;
}
