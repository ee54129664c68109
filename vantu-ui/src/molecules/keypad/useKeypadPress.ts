import { useCallback, useLayoutEffect, useRef } from 'react';
import { pressKey } from './pressKey';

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
