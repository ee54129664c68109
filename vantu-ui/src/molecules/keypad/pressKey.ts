import {
  CURRENCY_DEFAULT_DECIMAL_PLACES,
  CURRENCY_DEFAULT_WHOLE_PLACES,
} from '../currency/currencyPlaces';

const DIGIT = /^\d$/;

/** What a key makes of the amount typed so far. A key that doesn't fit changes nothing. */
export function pressKey(amount: string, key: string): string {
  if (key === '<') return amount.length === 1 ? '0' : amount.slice(0, -1);
  const [whole = '', fraction] = amount.split('.');
  if (key === '.') return fraction === undefined ? `${amount}.` : amount;
  if (!DIGIT.test(key)) return amount;
  if (amount === '0') return key;
  const hasRoom =
    fraction === undefined
      ? whole.length < CURRENCY_DEFAULT_WHOLE_PLACES
      : fraction.length < CURRENCY_DEFAULT_DECIMAL_PLACES;
  return hasRoom ? amount + key : amount;
}
