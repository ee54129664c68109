import { CURRENCY_DEFAULT_DECIMAL_PLACES, CURRENCY_DEFAULT_WHOLE_PLACES } from './formatCurrency';

/** How an amount that is typed on the system keyboard is written. */
export interface AmountFormat {
  prefix: string;
  suffix: string;
  /** Between groups of three digits. */
  delimiter: string;
  /** Between the whole part and the decimals. */
  separator: string;
  precision: number;
  /** Of the longest amount, without what stands before, after and between its digits. */
  maxLength?: number;
  /** The most digits before the separator. */
  wholePlaces?: number;
}

/** Dollars and cents as a plain text, which is what the keypad and simple fields hold. */
export const PLAIN_DOLLARS: AmountFormat = {
  prefix: '',
  suffix: '',
  delimiter: '',
  separator: '.',
  precision: CURRENCY_DEFAULT_DECIMAL_PLACES,
  wholePlaces: CURRENCY_DEFAULT_WHOLE_PLACES,
};

/** What stands in the field for an amount: its digits and the separator, without useless zeros. */
export function typeValue(
  value: number,
  { precision, separator }: Pick<AmountFormat, 'separator' | 'precision'> = PLAIN_DOLLARS,
): string {
  if (!value) return '';
  const digits = Math.abs(value).toFixed(precision);
  return digits.replace(/\.0+$/, '').replace('.', separator);
}

const digitsOf = (text: string) => text.replace(/\D/g, '').replace(/^0+(?=\d)/, '');

/** A sign that follows the decimals, or another sign, is a slip. */
const SLIP = /([.,]\d{0,2})[.,]+$/;
const keepDigitsAndSigns = (text: string) => text.replace(/[^\d.,]/g, '').replace(SLIP, '$1');

/**
 * Tells the sign before the decimals from those between groups. Many keyboards have only a comma
 * for both, and people write either sign for either.
 */
function splitAmount(text: string, separator: string) {
  const amount = keepDigitsAndSigns(text);
  const [, before = '', sign = '', after = ''] = /^(.*)([.,])(\d*)$/.exec(amount) ?? [];
  const isDecimal = sign && isBeforeDecimals({ before, sign, after, separator });
  return isDecimal
    ? { whole: digitsOf(before) || '0', sign, decimals: after }
    : { whole: digitsOf(amount), sign: '', decimals: '' };
}

type LastSign = { before: string; sign: string; after: string; separator: string };

function isBeforeDecimals({ before, sign, after, separator }: LastSign): boolean {
  if (after.length < 3) return true;
  if (before.includes(sign)) return false;
  // With both signs it's the last one. Alone, the other than the separator may stand between groups.
  return /\D/.test(before) || sign === separator || !/^[1-9]\d{0,2}$/.test(before);
}

/** Reads an amount as it is typed, and as it is shown. */
export function readTypedAmount(
  text: string,
  { separator, precision }: Pick<AmountFormat, 'separator' | 'precision'> = PLAIN_DOLLARS,
): number {
  const { whole, decimals } = splitAmount(text, separator);
  return Number(`${whole}.${decimals.slice(0, precision)}`) || 0;
}

/** The text to show for a typed amount; none for an empty field. */
export function showTypedAmount(typed: string, format: AmountFormat): string {
  return typed && format.prefix + showDigits(typed, format) + format.suffix;
}

function showDigits(typed: string, { delimiter, separator, precision }: AmountFormat) {
  const { whole, sign, decimals } = splitAmount(typed, separator);
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
  return sign && precision > 0 ? grouped + separator + decimals.slice(0, precision) : grouped;
}

/** Groups, of which the last may yet turn out to be decimals. */
const OPEN_GROUPS = /^[1-9]\d{0,2}(\D\d{3})*(\D\d{0,2})?$/;
/** So many digits can follow a sign before it's known to stand between groups. */
const OPEN_DIGITS = 2;

/**
 * Makes a typed or pasted text an amount. One that is too long leaves the field as it was. A sign
 * stays as long as the next key may change what it means.
 */
export function takeTypedAmount(text: string, before: string, format: AmountFormat): string {
  const { separator, precision, maxLength = Number.POSITIVE_INFINITY } = format;
  const amount = keepDigitsAndSigns(text);
  const { whole, sign, decimals } = splitAmount(amount, separator);
  const typed =
    OPEN_GROUPS.test(amount) && !amount.includes(separator)
      ? amount
      : whole + sign + decimals.slice(0, Math.max(precision, OPEN_DIGITS));
  const isTooLong =
    showDigits(typed, { ...format, delimiter: '' }).length > maxLength ||
    whole.length > (format.wholePlaces ?? Number.POSITIVE_INFINITY);
  return isTooLong ? before : typed;
}
