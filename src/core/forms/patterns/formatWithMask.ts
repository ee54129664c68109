/** A place for one digit; a hidden one can be shown as a dot. */
export type DigitSlot = { isHidden: boolean };
/** Places for digits, and the characters that always stand between them. */
export type Mask = readonly (string | DigitSlot)[];

type Masked = {
  formatted: string;
  /** The same with dots in place of the hidden digits. */
  obfuscated: string;
};

/** Puts a text into a mask, as far as it goes. What doesn't fit is dropped. */
export function formatWithMask(text: string, mask: Mask): Masked {
  let formatted = '';
  let obfuscated = '';
  let next = 0;
  for (const slot of mask) {
    if (typeof slot !== 'string') while (next < text.length && !isDigit(text[next])) next += 1;
    if (next >= text.length) break;
    const character = typeof slot === 'string' ? slot : text.charAt(next);
    formatted += character;
    obfuscated += typeof slot !== 'string' && slot.isHidden ? '•' : character;
    if (character === text[next]) next += 1;
  }
  return { formatted, obfuscated };
}

const isDigit = (character: string | undefined) => /^\d$/.test(character ?? '');
