import { useEffect, useState } from 'react';
import type { Reading } from './useFreshReading';

interface Options<Choice> {
  /** What is offered to whoever has yet to choose. It counts as chosen once it is known what is `owed`. */
  first?: Choice;
  owed?: Reading;
  /** Dollars left to pay. */
  left: number;
  /** Whether a choice can still be paid as it was made. */
  isOffered?: (choice: Choice) => boolean;
  /** The payment itself changes what is owed. */
  isPaying?: boolean;
}

/**
 * Keeps what the customer has chosen, or was offered first, as it was. Once something was paid on another device it must
 * be chosen anew: whatever takes its place in the sheet is no choice of theirs.
 */
export function useKeptChoice<Choice>(options: Options<Choice>) {
  const { first, left, owed, isOffered = () => true, isPaying = false } = options;
  const [kept, keep] = useState<{ choice: Choice; left: number }>();
  const isKnown = owed && !owed.isLoading && !owed.hasFailed;
  useEffect(() => {
    if (isKnown && first !== undefined) keep((earlier) => earlier ?? { choice: first, left });
  }, [isKnown, first, left]);
  const mustChooseAnew =
    kept !== undefined && !isPaying && (left < kept.left || !isOffered(kept.choice));
  return {
    choice: mustChooseAnew ? undefined : (kept?.choice ?? first),
    mustChooseAnew,
    choose: (choice: Choice) => keep({ choice, left }),
  };
}
