import type { Dispatch } from '@reduxjs/toolkit';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  TRANSFER_POST_CREATE_DELAY_MS,
} from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidation/invalidateTags';
import { setForceRefreshFlagTrue } from '@/core/api/invalidation/setForceRefreshFlagTrue';
import { delay } from '@/core/time/delay';

/** Lists and details show what is disputed, once the ledger knows. */
export async function refreshActivity(dispatch: Dispatch, pocketId?: string) {
  await delay(TRANSFER_POST_CREATE_DELAY_MS);
  setForceRefreshFlagTrue({ dispatch, pocketIdArray: pocketId ? [pocketId] : [] });
  invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
}
