import { useRef } from 'react';
import type { Session } from '@/core/session/types';

/**
 * Hands digits that prove who the customer is in once: they may work only once, while what comes after
 * them may fail and be tried again.
 */
export function useProof(redeem: (digits: string) => Promise<Session>) {
  const accepted = useRef<{ digits: string; session: Session }>(undefined);
  const forget = () => {
    accepted.current = undefined;
  };
  return {
    prove: async (digits: string): Promise<Session> => {
      if (accepted.current?.digits !== digits) {
        forget();
        accepted.current = { digits, session: await redeem(digits) };
      }
      return accepted.current.session;
    },
    isAccepted: () => accepted.current !== undefined,
    /** For new digits, which may be the same as the last. */
    forget,
  };
}
