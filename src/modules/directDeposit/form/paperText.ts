/** Characters of the standard fonts' code page that stand elsewhere in it than in Unicode. */
const MOVED: Record<string, number> = {
  '‘': 0x91,
  '’': 0x92,
  '“': 0x93,
  '”': 0x94,
  '–': 0x96,
  '—': 0x97,
  Š: 0x8a,
  š: 0x9a,
  Ž: 0x8e,
  ž: 0x9e,
};

function codeOf(character: string): number | undefined {
  const code = character.charCodeAt(0);
  const isShared = (code >= 0x20 && code <= 0x7e) || (code >= 0xa0 && code <= 0xff);
  return isShared ? code : MOVED[character];
}

/** Whether the fonts that every PDF reader has can write the text. */
export const isPrintable = (text: string) =>
  Array.from(text).every((character) => codeOf(character) !== undefined);

/** Writes a text as PDF does: what isn't a plain letter or digit by its octal code. */
export const toPdfText = (text: string) =>
  `(${Array.from(text, (character) =>
    /[\w ]/.test(character)
      ? character
      : `\\${(codeOf(character) ?? 0x3f).toString(8).padStart(3, '0')}`,
  ).join('')})`;
