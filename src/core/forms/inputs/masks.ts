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

/** A month or day of one digit. */
const SHORT_PART = /\b([1-9])(?=[/.-])/g;

/** Takes a date as people type it: with 1/5/1990 the month and the day have two digits, too. */
export function formatDate(text: string, before: string, mask: Mask): string {
  // Whoever has deleted a digit is about to type another in its place.
  const isDeletion = [...before].some(
    (_, at) => before.slice(0, at) + before.slice(at + 1) === text,
  );
  return formatWithMask(isDeletion ? text : text.replace(SHORT_PART, '0$1'), mask).formatted;
}

const isDigit = (character: string | undefined) => /^\d$/.test(character ?? '');

const N: DigitSlot = { isHidden: false };
const H: DigitSlot = { isHidden: true };

export const US_PHONE_MASK: Mask = ['(', N, N, N, ')', ' ', N, N, N, '-', N, N, N, N];
export const POSTAL_CODE_MASK: Mask = [N, N, N, N, N, '-', N, N, N, N];

export const SSN_OR_ITIN_MASK: Mask = [N, N, N, '-', N, N, '-', N, N, N, N];
export const OBFUSCATED_SSN_OR_ITIN_MASK: Mask = [H, H, H, '-', H, H, '-', N, N, N, N];

export const GENERIC_LAST_FOUR_MASK: Mask = [N, N, N, N];
export const TAX_ID_LAST_FOUR_MASK = GENERIC_LAST_FOUR_MASK;
export const PIN_MASK = GENERIC_LAST_FOUR_MASK;

export const DATE_MM_DD_YYYY_MASK: Mask = [N, N, '/', N, N, '/', N, N, N, N];
export const DATE_MM_YY_MASK: Mask = [N, N, '/', N, N];
