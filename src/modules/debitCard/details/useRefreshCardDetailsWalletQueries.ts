import { useEffect } from 'react';
import {
  HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG,
  HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { readChanged } from '@/core/api/readChanged';
import { selectIsWalletUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearReplaceCardTimestamp, selectReplaceCardTimestamp } from '@/domain/wallet/tamloSlice';

/**
 * After a card was replaced, the wallet reads its cards again, once: it pays with the account's card
 * too, and learns of a new one a moment later than the account.
 */
export function useRefreshCardDetailsWalletQueries() {
  const dispatch = useAppDispatch();
  const isWalletUser = useAppSelector(selectIsWalletUser);
  const replacedAt = useAppSelector(selectReplaceCardTimestamp);
  useEffect(() => {
    if (!isWalletUser || replacedAt === undefined) return;
    dispatch(clearReplaceCardTimestamp());
    void readChanged(dispatch, [
      HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
      HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG,
    ]);
  }, [dispatch, isWalletUser, replacedAt]);
}
