import type { DigitSlot, Mask } from './formatWithMask';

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
