import { CURRENCY_DEFAULT_DECIMAL_PLACES, CURRENCY_DEFAULT_WHOLE_PLACES } from './currencyPlaces';
import { plainDecimalText } from './plainDecimalText';

interface Amount {
  /** A text is being typed and takes so many whole digits; a number exists and keeps all of them. */
  value?: string | number;
  decimalPlaces?: number;
  wholePlaces?: number;
}

/** Groups the digits of an amount, without its sign. Only an amount with a point gets decimals. */
export function formatCurrency(amount: Amount): string {
  'worklet';
  const { value, decimalPlaces = CURRENCY_DEFAULT_DECIMAL_PLACES } = amount;
  const { wholePlaces = CURRENCY_DEFAULT_WHOLE_PLACES } = amount;
  if (!value) return '0';
  const [whole = '', fraction] = plainDecimalText(value).split('.');
  const digits = typeof value === 'string' ? whole.slice(0, wholePlaces) : whole;
  const grouped = digits.replace(/\B(?=(\d{3})+$)/g, ',');
  if (decimalPlaces <= 0 || fraction === undefined) return grouped;
  return `${grouped}.${fraction.padEnd(decimalPlaces, '0').slice(0, decimalPlaces)}`;
}
