import { useCallback, useLayoutEffect, useRef } from 'react';
import {
  CURRENCY_DEFAULT_DECIMAL_PLACES,
  CURRENCY_DEFAULT_WHOLE_PLACES,
} from '../currency/formatCurrency';

interface DisplayedAmount {
  displayedAmount: string;
  setDisplayedAmount: (amount: string) => void;
}

/** The press handler of a keypad that edits the amount a screen holds. */
export default function useKeypadPress({ displayedAmount, setDisplayedAmount }: DisplayedAmount) {
  // Two keys may come before the screen is drawn again; the second builds on the first.
  const latest = useRef(displayedAmount);
  useLayoutEffect(() => {
    latest.current = displayedAmount;
  }, [displayedAmount]);
  return useCallback(
    (key: string) => {
      const next = pressKey(latest.current, key);
      if (next === latest.current) return;
      latest.current = next;
      setDisplayedAmount(next);
    },
    [setDisplayedAmount],
  );
}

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
