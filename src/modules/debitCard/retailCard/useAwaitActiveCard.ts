import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { CardState } from '@/domain/banking/debitCards';

/**
 * Gives a function that tells whether a card can pay within ten seconds. The page for its PIN would
 * take another card before.
 */
export function useAwaitActiveCard() {
  const userId = useAppSelector(selectUserId);
  const [awaitCards] = usePromisifiedPolling({
    query: useGetBankingCardsQuery,
    pollingInterval: 1000,
    pollingMaxIteration: 10,
    continuePollingIfError: true,
  });
  return (cardId: string): Promise<boolean> =>
    awaitCards({ userId }, (cards) =>
      cards.some(({ card_id, state }) => card_id === cardId && state === CardState.Active),
    ).then(
      () => true,
      () => false,
    );
}
