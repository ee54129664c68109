import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidation/invalidateTags';
import type { AppStore } from '@/core/store/createStore';
import { LostReplyError, lookForTraces } from '@/domain/transfers/execution/lostReplies';
import { readTraces } from '@/domain/transfers/execution/readTraces';
import type { Transfer } from '@/domain/transfers/execution/Transfer';

/** Remembers what the account shows now; the function it gives waits for the money to come in. */
export async function watchForMoney(store: AppStore, transfer: Transfer) {
  const before = await readTraces(store, transfer, { isAnew: false });
  /** Rejects with a `LostReplyError` when nothing came, or nobody can tell. */
  return async (): Promise<void> => {
    try {
      if (!before) throw new LostReplyError(false);
      await lookForTraces(() => readTraces(store, transfer, { isAnew: true }), { before });
    } finally {
      invalidateTags(store.dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
    }
  };
}
