import { useEffect } from 'react';
import {
  HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG,
  HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { invalidateHaldenTagsWithDelay } from '@/core/api/invalidateTags';
import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';
import { clearReplaceCardTimestamp, selectReplaceCardTimestamp } from '@/domain/wallet/tamloSlice';

/**
 * After a card was replaced, the wallet reads its cards again, once: it pays with the account's card
 * too. The wallet learns of a new card a moment later than the account.
 */
export function useRefreshCardDetailsWalletQueries() {
  const dispatch = useAppDispatch();
  const isWalletUser = useAppSelector(selectIsWalletUser);
  const replacedAt = useAppSelector(selectReplaceCardTimestamp);
  useEffect(() => {
    if (!isWalletUser || replacedAt === undefined) return;
    dispatch(clearReplaceCardTimestamp());
    const elapsed = Date.now() - replacedAt;
    const isFresh = elapsed > 0 && elapsed < FIVE_SEC_IN_MS;
    // Goes on when the screen is left.
    void invalidateHaldenTagsWithDelay(
      dispatch,
      [HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG, HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG],
      isFresh ? elapsed : 0,
    );
  }, [dispatch, isWalletUser, replacedAt]);
}
