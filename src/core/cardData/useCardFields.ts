import { useState } from 'react';
import type { CardFieldState } from '@/platform/cardVault/cardVaultTypes';

/** All that the app learns of a card that is typed: its number, when it expires, its security code. */
export type CardFieldStates = Record<'pan' | 'exp' | 'cvc', CardFieldState>;

const UNEDITED: CardFieldState = { isFieldUnedited: true, isValid: false, isEmpty: true };
const EMPTY_CARD: CardFieldStates = { pan: UNEDITED, exp: UNEDITED, cvc: UNEDITED };

/** Follows the fields of a card's form. */
export function useCardFields() {
  const [states, setStates] = useState(EMPTY_CARD);
  return {
    /** For the fields themselves. */
    fields: {
      states,
      onChange: (name: keyof CardFieldStates, state: CardFieldState) =>
        setStates((held) => ({ ...held, [name]: state })),
    },
    isComplete: Object.values(states).every(({ isValid }) => isValid),
  };
}
