import { useState } from 'react';
import { HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useAppDispatch } from '@/core/store/hooks';
import { useGetWalletCardsQuery } from '@/domain/wallet/haldenWalletApi';
import { useWalletActivity } from '@/modules/wallet/activity/useWalletActivity';

/** What the wallet's first screen shows. The activity starts over from its first page when it is refreshed. */
export function useWalletL1Queries() {
  const dispatch = useAppDispatch();
  const cards = useGetWalletCardsQuery(
    { includeRemoved: false },
    { refetchOnMountOrArgChange: true },
  );
  const activity = useWalletActivity();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    invalidateTags(dispatch, [HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG]);
    await Promise.allSettled([cards.refetch(), activity.refetch()]);
    setIsRefreshing(false);
  };
  return { cards, activity, isRefreshing, refresh };
}
