import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { awaitWalletCard } from '@/domain/wallet/useAddWalletCard';
import { isBeingSetUp, selectAllCards } from '@/domain/wallet/walletCards';
import type { WalletTabRoutes } from '../routes';

interface WalletNavigation {
  setParams(params: WalletTabRoutes['WalletLanding']): void;
}

/** Waits for a card that was added just now, and for any that is still being set up. */
export function useAwaitNewCard(navigation: WalletNavigation, addedId?: string) {
  const dispatch = useAppDispatch();
  const cards = useAppSelector(selectAllCards({ includeRemoved: false }));
  const isListed = cards.some(({ card_id }) => card_id === addedId);
  useEffect(() => {
    // It may be removed later, and then isn't waited for again.
    if (isListed) navigation.setParams({ cardIdToPoll: undefined });
  }, [isListed, navigation]);

  const awaitedId = addedId && !isListed ? addedId : cards.find(isBeingSetUp)?.card_id;
  useEffect(() => {
    if (awaitedId) void awaitWalletCard(dispatch, awaitedId);
  }, [awaitedId, dispatch]);
}
