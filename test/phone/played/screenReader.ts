import { note } from './host.ts';
import { shownIn } from './keyboard.ts';
import type { View } from './screen.ts';
import { everythingShown, isField, isText, type Shown, textOf } from './shown.ts';

// Android's screen reader, by what React Native tells it.

/** Something that it stops at, and what it says there. */
type Stop = { shown: Shown; words: string };

const isElement = (shown: Shown) =>
  Boolean(isField(shown) || shown.view.props.accessible || shown.view.props.focusable);

/** A name is read in place of all that lies below. Elements that lie there are read on their own. */
function wordsOf(shown: Shown): string {
  const { view, children } = shown;
  const { accessibilityLabel, accessibilityValue } = view.props;
  if (isField(shown) && shownIn(view)) return shownIn(view);
  const name = [accessibilityLabel, accessibilityValue?.text].filter(Boolean).join(', ');
  if (name) return name;
  if (isText(shown)) return textOf(view);
  const parts = children.filter((child) => !isElement(child)).map(wordsOf);
  return parts.filter((part) => part.trim()).join(', ');
}

/** A text is one view, whatever its parts are. Of these, only links can be reached. */
const linksIn = ({ children }: Shown): Stop[] =>
  children.flatMap((part) => {
    const { role, accessibilityRole } = part.view.props;
    const isLink = (role ?? accessibilityRole) === 'link';
    return isLink ? [{ shown: part, words: textOf(part.view) }] : linksIn(part);
  });

function stopsIn(shown: Shown, isInElement: boolean): Stop[] {
  const isRead = !isInElement && (isText(shown) || shown.view.props.accessibilityLabel);
  const own = isElement(shown) || isRead ? [{ shown, words: wordsOf(shown) }] : [];
  if (isText(shown)) return [...own, ...linksIn(shown)];
  const isNowInElement = isInElement || isElement(shown);
  return [...own, ...shown.children.flatMap((child) => stopsIn(child, isNowInElement))];
}

export const stops = () =>
  everythingShown()
    .filter(({ parent }) => !parent)
    .flatMap((root) => stopsIn(root, false));

/** The app leads the reader to something, which it then says. */
export function leadReader({ tag }: View) {
  const shown = everythingShown().find(({ view }) => view.tag === tag);
  if (shown) note('says', wordsOf(shown));
}
