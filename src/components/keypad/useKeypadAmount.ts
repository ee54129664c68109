import { useState } from 'react';

/** An amount as it is typed, and in dollars. */
export function useKeypadAmount() {
  const [displayedAmount, setDisplayedAmount] = useState('0');
  const [amount, setAmount] = useState(0);
  return {
    amount,
    setAmount,
    displayedAmount,
    setDisplayedAmount,
    clearAmount() {
      setAmount(0);
      setDisplayedAmount('0');
    },
  };
}
