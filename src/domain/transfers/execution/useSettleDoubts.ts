import { useEffect } from 'react';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { readDoubts } from './doubts';

/** Finds out once, in the background, what became of payments that were in doubt before. */
export function useSettleDoubts() {
  const store = useAppStore();
  const userId = useAppSelector(selectUserId);
  useEffect(() => {
    const settle = async () => {
      const doubts = await readDoubts(userId);
      if (Object.keys(doubts).length === 0) return;
      const { settleDoubts } = await import('./makeOnce');
      await settleDoubts(store);
    };
    if (userId) void settle();
  }, [store, userId]);
}
