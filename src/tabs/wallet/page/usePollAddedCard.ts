import { useEffect } from 'react';
import { usePolling } from '@/core/polling/usePolling';
import { useAppSelector } from '@/core/store/hooks';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetWalletCardQuery } from '@/domain/wallet/haldenWalletApi';
import { selectAllCards } from '@/domain/wallet/walletCards';
import type { WalletTabRoutes } from '../routes';

interface WalletNavigation {
  setParams(params: WalletTabRoutes['WalletLanding']): void;
}

/** Waits for a card that was added just now. Once it is found, it joins the others by itself. */
export function usePollAddedCard(navigation: WalletNavigation, card_id = '') {
  const cards = useAppSelector(selectAllCards({ includeRemoved: false }));
  const isListed = cards.some((card) => card.card_id === card_id);
  useEffect(() => {
    // It may be removed later, and then isn't waited for again.
    if (isListed) navigation.setParams({ cardIdToPoll: undefined });
  }, [isListed, navigation]);
  usePolling({
    query: useGetWalletCardQuery,
    args: { card_id },
    poll: card_id !== '' && !isListed,
    pollingInterval: TWO_SEC_IN_MS,
    pollingMaxIteration: 10,
    continuePollingIfError: true,
  });
}
