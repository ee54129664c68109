import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useAppDispatch } from '@/core/store/hooks';
import { hasMorePages } from '@/core/store/quietReads';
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
  const { data, isFetching, refetch } = activity;
  // A register may have ended what it was asked for before the page was reloaded.
  const readLatest = useEffectEvent(() => {
    if (data && !isFetching && !hasMorePages(data)) void refetch();
  });
  useFocusEffect(useCallback(() => readLatest(), []));
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    invalidateTags(dispatch, [HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG]);
    await Promise.allSettled([cards.refetch(), activity.refetch()]);
    setIsRefreshing(false);
  };
  return { cards, activity, isRefreshing, refresh };
}
