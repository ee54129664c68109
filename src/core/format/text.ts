const capitalize = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

/** Every word begins with a capital; the blanks between them stay as they are. */
export const toTitleCase = (text: string | undefined): string | undefined =>
  text?.split(' ').map(capitalize).join(' ');

/** As the title case, with white space tidied. */
export const toCamelCase = (text: string): string =>
  text.trim().split(/\s+/).map(capitalize).join(' ');

/** As a browser's `text-transform: capitalize` shows a text: it makes capitals, and no small letters. */
export const capitalizeWords = (text: string): string =>
  text.replace(/[\p{L}\p{M}\p{N}][\p{L}\p{M}\p{N}'‘’]*/gu, (word) => toSentenceCase(word));

/** Changes the first letter only: to a capital, or away from one. */
export const toSentenceCase = (text: string, toLowerCase = false): string => {
  const first = text.charAt(0);
  return (toLowerCase ? first.toLowerCase() : first.toUpperCase()) + text.slice(1);
};

export const trimAndLowerCase = (text: string | null | undefined): string =>
  text?.trim().toLowerCase() ?? '';

/** What a text field shows of a typed value: no blank in front, never two in a row. */
export const inlineTrimming = (text: string | undefined): string | undefined =>
  text?.trimStart().replace(/ {2,}/g, ' ');

/** Whether one text contains another, ignoring case. */
export const includeString = ({ string, include }: { string: string; include: string }): boolean =>
  string.toLowerCase().includes(include.toLowerCase());

/** A whole text that is a number, such as "-1.5". */
export const NUMBER = /^-?\d+(\.\d+)?$/;

export const isNumericString = (text: string): boolean => NUMBER.test(text);

export const addApostropheToString = (name: string): string =>
  name.length < 2 ? name : `${name}'s`;

type Replacement = { text: string; replaceChar: string; makeLowercase?: boolean };

export const replaceUnderScoresWithCharacter = ({
  text,
  replaceChar,
  makeLowercase = false,
}: Replacement): string => (makeLowercase ? text.toLowerCase() : text).split('_').join(replaceChar);

export type TextRun = { text: string; isMarker: boolean };

/** Cuts a sentence around the words that can be pressed; of two that begin alike the longer one counts. */
export function splitTextWithMarkers({
  text,
  markers,
}: {
  text: string | undefined;
  markers: string[];
}): TextRun[] {
  const longestFirst = markers.filter(Boolean).sort((one, other) => other.length - one.length);
  const runs: TextRun[] = [];
  let rest = text ?? '';
  while (rest) {
    const found = findEarliest(rest, longestFirst);
    if (!found) return [...runs, { text: rest, isMarker: false }];
    if (found.position > 0) runs.push({ text: rest.slice(0, found.position), isMarker: false });
    runs.push({ text: found.marker, isMarker: true });
    rest = rest.slice(found.position + found.marker.length);
  }
  return runs;
}

function findEarliest(text: string, markers: string[]) {
  return markers
    .map((marker) => ({ marker, position: text.indexOf(marker) }))
    .filter(({ position }) => position >= 0)
    .sort((one, other) => one.position - other.position)[0];
}

/** An e-mail address too long for a line goes on before its @ or a dot, not in the middle of a word. */
export const breakableAddress = (address: string) => address.replace(/[@.]/g, '\u200B$&');
