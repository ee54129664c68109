import { useEffect, useEffectEvent } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { type Doubt, readDoubts } from './doubts';

/**
 * Finds out once, in the background, what became of payments that were in doubt before.
 * @param tell Given what to say of each that has reached the back end.
 */
export function useSettleDoubts(tell: (text: string, doubt: Doubt) => void = () => {}) {
  const store = useAppStore();
  const userId = useAppSelector(selectUserId);
  const tellNow = useEffectEvent(tell);
  useEffect(() => {
    const settle = async () => {
      const doubts = await readDoubts(userId);
      if (Object.keys(doubts).length === 0) return;
      const [{ settleDoubts }, { describeDoubt }] = await Promise.all([
        import('./settleDoubts'),
        import('./describeDoubt'),
      ]);
      for (const doubt of await settleDoubts(store)) tellNow(describeDoubt(doubt), doubt);
    };
    if (!userId) return;
    void settle();
    settlers.add(settle);
    return () => void settlers.delete(settle);
  }, [store, userId]);
}

const settlers = new Set<() => unknown>();

/** Has it found out once more, for a payment whose screen is gone and so can't tell. */
export function settleDoubtsAgain() {
  for (const settle of settlers) settle();
}
