/** How an amount that is typed on the system keyboard is written. */
export interface AmountFormat {
  prefix: string;
  suffix: string;
  /** Between groups of three digits. */
  delimiter: string;
  /** Between the whole part and the decimals. */
  separator: string;
  precision: number;
  /** Of the longest amount, without what stands before and after it. */
  maxLength?: number;
}

/** What stands in the field for an amount: its digits and the separator, without useless zeros. */
export function typeValue(value: number, { precision, separator }: AmountFormat): string {
  if (!value) return '';
  const digits = Math.abs(value).toFixed(precision);
  return digits.replace(/\.0+$/, '').replace('.', separator);
}

/** Reads an amount as it is typed, and as it is shown. */
export function readTypedAmount(text: string, separator: string): number {
  const parts = text.split(separator).map((part) => part.replace(/\D/g, ''));
  return Number(parts.join('.')) || 0;
}

function groupDigits(typed: string, { delimiter, separator }: AmountFormat) {
  const [whole = '', decimals] = typed.split(separator);
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, delimiter);
  return decimals === undefined ? grouped : grouped + separator + decimals;
}

/** The text to show for a typed amount; none for an empty field. */
export const showTypedAmount = (typed: string, format: AmountFormat): string =>
  typed && format.prefix + groupDigits(typed, format) + format.suffix;

/** Makes a typed or pasted text an amount. One that is too long leaves the field as it was. */
export function takeTypedAmount(text: string, before: string, format: AmountFormat): string {
  const { separator, precision, maxLength = Number.POSITIVE_INFINITY } = format;
  // Not every keyboard has the separator, but each has one for decimals.
  const [whole = '', ...decimals] = text.replace(/[.,]$/, separator).split(separator);
  const digits = whole.replace(/\D/g, '').replace(/^0+(?=\d)/, '');
  const fraction = decimals.join('').replace(/\D/g, '').slice(0, precision);
  const typed =
    decimals.length > 0 && precision > 0 ? `${digits || '0'}${separator}${fraction}` : digits;
  return groupDigits(typed, format).length > maxLength ? before : typed;
}
