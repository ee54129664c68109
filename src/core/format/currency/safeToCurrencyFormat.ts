import { formatAmount } from './formatAmount';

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
