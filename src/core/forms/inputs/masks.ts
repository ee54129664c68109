/** A place for one digit; a hidden one can be shown as a dot. */
type DigitSlot = { isHidden: boolean };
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

const N: DigitSlot = { isHidden: false };
const HIDDEN: DigitSlot = { isHidden: true };

export const US_PHONE_MASK: Mask = ['(', N, N, N, ')', ' ', N, N, N, '-', N, N, N, N];
export const POSTAL_CODE_MASK: Mask = [N, N, N, N, N, '-', N, N, N, N];

export const SSN_OR_ITIN_MASK: Mask = [N, N, N, '-', N, N, '-', N, N, N, N];
export const OBFUSCATED_SSN_OR_ITIN_MASK: Mask = [
  ...[HIDDEN, HIDDEN, HIDDEN, '-', HIDDEN, HIDDEN, '-'],
  ...[N, N, N, N],
];

export const GENERIC_LAST_FOUR_MASK: Mask = [N, N, N, N];
export const TAX_ID_LAST_FOUR_MASK = GENERIC_LAST_FOUR_MASK;
export const PIN_MASK = GENERIC_LAST_FOUR_MASK;

export const DATE_MM_DD_YYYY_MASK: Mask = [N, N, '/', N, N, '/', N, N, N, N];
export const DATE_MM_YY_MASK: Mask = [N, N, '/', N, N];
