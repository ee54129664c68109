import { useCallback, useLayoutEffect, useRef } from 'react';
import { PLAIN_DOLLARS, showTypedAmount, takeTypedAmount } from '../currency/typedAmount';

interface DisplayedAmount {
  displayedAmount: string;
  setDisplayedAmount: (amount: string) => void;
}

/** The press handler of a keypad that edits the amount a screen holds. */
export default function useKeypadPress({ displayedAmount, setDisplayedAmount }: DisplayedAmount) {
  // Two keys may come before the screen is drawn again; the second builds on the first. Only here
  // does a comma from a computer's keys stay, as the next digits tell what it means.
  const typed = useRef(displayedAmount);
  useLayoutEffect(() => {
    if (display(typed.current) !== displayedAmount) typed.current = displayedAmount;
  }, [displayedAmount]);
  return useCallback(
    (key: string) => {
      const next = pressKey(typed.current, key);
      if (next === typed.current) return;
      typed.current = next;
      setDisplayedAmount(display(next));
    },
    [setDisplayedAmount],
  );
}

const display = (typed: string) => showTypedAmount(typed, PLAIN_DOLLARS);

const AMOUNT_KEY = /^[\d.,]$/;

/** What a key makes of the amount typed so far. A key that doesn't fit changes nothing. */
export function pressKey(amount: string, key: string): string {
  if (key === '<') return amount.length === 1 ? '0' : amount.slice(0, -1);
  return AMOUNT_KEY.test(key) ? takeTypedAmount(amount + key, amount, PLAIN_DOLLARS) : amount;
}
