import { useEffect, useState } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { selectOnboardingCardActivation } from '@/core/onboarding/onboardingSelectors';
import { useSimplePolling } from '@/core/polling/useSimplePolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import type { BankingDebitCard } from '@/domain/banking/debitCards';

const INTERVAL_MS = 3000;

/** Without an id nothing is the card, though every text contains an empty one. */
export const isStoreCard = ({ card_id }: Pick<BankingDebitCard, 'card_id'>, incommId?: string) =>
  Boolean(incommId && card_id.includes(incommId));

/** Whether the card from the store has become one of the account's; it's looked for during a minute. */
export function useAwaitStoreCard({ onNeverThere }: { onNeverThere: () => void }): boolean {
  const incommId = useAppSelector(selectOnboardingCardActivation)?.incomm_id;
  const [isThere, setIsThere] = useState(false);
  const { startPolling } = useSimplePolling({
    query: useGetBankingCardsQuery,
    queryName: 'getBankingCards',
    args: { userId: useAppSelector(selectUserId) },
    pollingInterval: INTERVAL_MS,
    pollingMaxIteration: 20,
    continuePollingOnError: true,
    predicate: (cards) => cards.some((card) => isStoreCard(card, incommId)),
    onSuccess: () => setIsThere(true),
    onMaxPollingReached: onNeverThere,
  });
  const latestStart = useLatestRef(startPolling);
  useEffect(() => {
    const timer = setTimeout(() => latestStart.current(), INTERVAL_MS);
    return () => clearTimeout(timer);
  }, [latestStart]);
  return isThere;
}
