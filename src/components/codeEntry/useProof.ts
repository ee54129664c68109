import { useRef } from 'react';

/**
 * Hands digits that prove something in once: they may work only once, while what comes after them may
 * fail and be tried again.
 */
export function useProof<Proven>(redeem: (digits: string) => Promise<Proven>) {
  const accepted = useRef<{ digits: string; proven: Proven }>(undefined);
  const forget = () => {
    accepted.current = undefined;
  };
  return {
    prove: async (digits: string): Promise<Proven> => {
      if (accepted.current?.digits !== digits) {
        forget();
        accepted.current = { digits, proven: await redeem(digits) };
      }
      return accepted.current.proven;
    },
    isAccepted: () => accepted.current !== undefined,
    /** For new digits, which may be the same as the last. */
    forget,
  };
}
