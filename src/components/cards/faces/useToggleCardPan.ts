import { useState } from 'react';

/** Whether the customer wants to see the card's number; never when a screen opens. */
export function useToggleCardPan() {
  const [isCardPanShown, togglePan] = useState(false);
  return { isCardPanShown, togglePan };
}
