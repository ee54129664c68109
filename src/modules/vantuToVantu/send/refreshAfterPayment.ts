import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidation/invalidateTags';
import { setForceRefreshFlagTrue } from '@/core/api/invalidation/setForceRefreshFlagTrue';
import type { AppDispatch } from '@/core/store/createStore';

/** Balance, activity and limits are read anew, never worked out here. */
export function refreshAfterPayment(dispatch: AppDispatch, pocketId: string) {
  setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
  invalidateTags(dispatch, [
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
    BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
  ]);
}
