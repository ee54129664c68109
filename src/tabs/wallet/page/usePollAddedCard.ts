import { usePolling } from '@/core/polling/usePolling';
import { useAppSelector } from '@/core/store/hooks';
import { TWO_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetWalletCardQuery } from '@/domain/wallet/haldenWalletApi';
import { selectAllCards } from '@/domain/wallet/walletCards';

/** Waits for a card that was added just now. Once it is found, it joins the others by itself. */
export function usePollAddedCard(card_id = '') {
  const cards = useAppSelector(selectAllCards({ includeRemoved: false }));
  const isListed = cards.some((card) => card.card_id === card_id);
  usePolling({
    query: useGetWalletCardQuery,
    args: { card_id },
    poll: card_id !== '' && !isListed,
    pollingInterval: TWO_SEC_IN_MS,
    pollingMaxIteration: 10,
    continuePollingIfError: true,
  });
}
