export interface CharacterRecord {
  char: string;
  /** Stays with the character from one amount to the next, so that only real changes move. */
  key: string;
  /** Was not typed, only filled up. */
  isTrailing: boolean;
}

/** Takes a formatted amount apart. Digits are known by their place from the left, commas by their group. */
export function generateAnimatedCharacterData(
  typed: string,
  formatted: string,
  decimalPlaces: number,
): CharacterRecord[] {
  const [whole = '', fraction = ''] = formatted.split('.');
  const typedDecimals = typed.split('.')[1]?.length ?? 0;
  let digits = 0;
  const wholeRecords = [...whole].map((char, index) => {
    const isComma = char === ',';
    if (!isComma) digits += 1;
    const place = isComma ? whole.length - index : digits;
    return { char, key: `${char}${place}`, isTrailing: false };
  });
  if (!formatted.includes('.')) return wholeRecords;
  const fractionRecords = [...fraction].map((char, index) => ({
    char,
    key: `.${char}${index}`,
    isTrailing: index >= Math.min(typedDecimals, decimalPlaces),
  }));
  return [...wholeRecords, { char: '.', key: '.', isTrailing: false }, ...fractionRecords];
}
