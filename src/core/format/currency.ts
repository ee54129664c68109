/**
 * Rounds as a person would on paper, halves away from zero: 1.005 gives 1.01, although the machine
 * holds a little less than 1.005.
 */
function roundToDecimals(value: number, decimals: number): number {
  'worklet';
  const factor = 10 ** decimals;
  const scaled = Number((Math.abs(value) * factor).toPrecision(15));
  return (Math.sign(value) * Math.round(scaled)) / factor;
}

type AmountFormat = { decimals: number; symbol?: string; separator?: string };

/** An amount with its sign in front, its symbol and its thousands apart: "-$1,234.50". */
export function formatAmount(
  value: number,
  { decimals, symbol = '', separator = ',' }: AmountFormat,
): string {
  'worklet';
  const rounded = roundToDecimals(value, decimals);
  const [whole = '', fraction] = Math.abs(rounded).toFixed(decimals).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, () => separator);
  return `${rounded < 0 ? '-' : ''}${symbol}${grouped}${fraction ? `.${fraction}` : ''}`;
}

type CurrencyFormat = {
  /** Dollars. */
  value?: number | null;
  includeCents?: boolean;
  /** Shown in place of a missing amount. */
  defaultValue?: string;
  symbol?: string;
  separator?: string;
};

export function safeToCurrencyFormat({
  value,
  includeCents = true,
  defaultValue = '',
  symbol = '$',
  separator = ',',
}: CurrencyFormat): string {
  'worklet';
  if (typeof value !== 'number' || !Number.isFinite(value)) return defaultValue;
  return formatAmount(value, { decimals: includeCents ? 2 : 0, symbol, separator });
}

export const toCurrencyFormat = (dollars: number, includeCents = true): string =>
  safeToCurrencyFormat({ value: dollars, includeCents });

export const penniesToDollars = (pennies: number): number => pennies / 100;

export const toCurrencyFormatFromPennies = (pennies: number, includeCents = true): string =>
  toCurrencyFormat(penniesToDollars(pennies), includeCents);

/** A count with its thousands apart, and with decimals only where it has some. */
export const toFormatValuePattern = (value: number): string =>
  formatAmount(value, { decimals: 2 }).replace(/\.?0+$/, '');

const UNITS = ['', 'K', 'M', 'B', 'T'];

/** A large value in short: 1,234,567 is "1.23M". */
export function formatAbbreviatedValue({ val, isCurrency }: { val: number; isCurrency: boolean }) {
  let amount = Math.abs(val);
  let power = 0;
  while (roundToDecimals(amount, 2) >= 1000 && power < UNITS.length - 1) {
    amount /= 1000;
    power += 1;
  }
  const sign = val < 0 ? '-' : '';
  return `${sign}${isCurrency ? '$' : ''}${toFormatValuePattern(amount)}${UNITS[power]}`;
}

/** A computed amount, rounded to whole cents. */
export const toCurrencyNumber = (dollars: number): number => roundToDecimals(dollars, 2);

/** Whole pennies, in which amounts are compared: sums of dollars are a little off. */
export const dollarsToPennies = (dollars: number): number =>
  Math.round(toCurrencyNumber(dollars) * 100);

/** Added in pennies, so that none gets lost. */
export const sumDollars = (amounts: (number | undefined)[]): number =>
  penniesToDollars(
    amounts.reduce<number>((pennies, dollars = 0) => pennies + dollarsToPennies(dollars), 0),
  );

/** A rate or an amount with exactly so many decimals, without symbol. */
export const toFixedCurrencyString = ({ value, precision }: { value: number; precision: number }) =>
  roundToDecimals(value, precision).toFixed(precision);
