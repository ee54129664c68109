export const HEADINGS = ':is(h1, h2, h3, h4, h5, h6, [role=heading])';

const LOOK_MS = 300;
const MOST_LOOKS = 100;

/**
 * Tells at each look which heading the page in view has, until the function that it gives is called: it may come late, and
 * go again. What the first selector finds comes first. While a page comes in, the one before may still be seen, so a
 * heading counts only once two looks have found it.
 */
export function followHeading(
  selectors: string[],
  tell: (heading: HTMLElement | undefined) => void,
): () => void {
  let before: HTMLElement | undefined;
  let looksInVain = 0;
  const look = () => {
    let heading: HTMLElement | undefined;
    for (const selector of selectors) heading ??= findSeen(selector);
    looksInVain = heading ? 0 : looksInVain + 1;
    if (looksInVain === MOST_LOOKS) clearInterval(timer);
    if (heading === before) tell(heading);
    before = heading;
  };
  const timer = setInterval(look, LOOK_MS);
  return () => clearInterval(timer);
}

const findSeen = (selector: string) => findHeading(document, selector, isSeen);

/** Neither hidden nor under a loader, a dialog or another page. */
function isSeen(heading: HTMLElement): boolean {
  if (!heading.checkVisibility({ checkOpacity: true, checkVisibilityCSS: true })) return false;
  const { left, width } = heading.getBoundingClientRect();
  const part = findAreaAbove(heading) ?? heading;
  const { top, height } = part.getBoundingClientRect();
  const hit = document.elementFromPoint(left + width / 2, top + height / 2);
  return Boolean(hit && (hit.contains(part) || part.contains(hit)));
}

/** In a low window a heading may lie below the edge of the area that scrolls to it, which is then what can be seen. */
function findAreaAbove(heading: HTMLElement): Element | undefined {
  const { top, height } = heading.getBoundingClientRect();
  for (let area = heading.parentElement; area; area = area.parentElement) {
    const isAbove = area.getBoundingClientRect().bottom < top + height / 2;
    if (isAbove && /auto|scroll/.test(getComputedStyle(area).overflowY)) return area;
  }
}

/** For a field that may still be on its way: the first before it in the smallest part of the page that has any. */
export function findHeadingAbove(field: Element): string | undefined {
  const isAbove = (heading: HTMLElement) =>
    heading.checkVisibility() &&
    Boolean(heading.compareDocumentPosition(field) & Node.DOCUMENT_POSITION_FOLLOWING);
  for (let part = field.parentElement; part; part = part.parentElement) {
    const heading = findHeading(part, HEADINGS, isAbove);
    if (heading) return textOf(heading);
  }
}

const findHeading = (
  part: ParentNode,
  selector: string,
  isMeant: (heading: HTMLElement) => boolean,
) =>
  Array.from(part.querySelectorAll<HTMLElement>(selector)).find(
    (heading) => textOf(heading) && !heading.closest('[aria-hidden=true]') && isMeant(heading),
  );

const textOf = (heading: HTMLElement) => (heading.ariaLabel ?? heading.textContent).trim();
