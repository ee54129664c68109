const WORDS = 'Zero One Two Three Four Five Six Seven Eight Nine Ten'.split(' ');

/** A small number as a sentence begins with it; a larger one in digits. */
export const numberToWord = (count: number): string => WORDS[count] ?? String(count);
