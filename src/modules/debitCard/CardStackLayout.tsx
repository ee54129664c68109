/*
 * Keeps the queries of the debit card subscribed while the layout is mounted, and renders its
 * children unchanged. The results are dropped here: they are meant to be read from the RTK Query
 * cache, which keeps an entry as long as something subscribes to it.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import type { ReactNode } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { FOUR_MIN_IN_MS } from '@/core/time/timeConstants';
import {
  useGetBankingCardsCardIdQuery,
  useGetBankingCardsQuery,
} from '@/domain/banking/bankingCardsApi';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectActiveOrBlockedCard } from '@/domain/banking/debitCardSelectors';
import {
  useGetBankingUserPhysicalCardQuery,
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
} from '@/domain/bankingUser/bankingUsersApi';

/** Around the card's screens, which all find their data there. */
export function CardStackLayout({ children }: { children: ReactNode }) {
  useCardStackQueries();
  return <>{children}</>;
}

function useCardStackQueries() {
  const userId = useAppSelector(selectUserId);
  // Without an active or blocked card there is no id, and skipToken holds back the request and its
  // polling until the selector finds one.
  const cardId = useAppSelector(selectActiveOrBlockedCard)?.card_id;
  // The bank may close or freeze a card while the customer looks at it.
  useGetBankingCardsCardIdQuery(cardId ? { cardId, userId } : skipToken, {
    pollingInterval: FOUR_MIN_IN_MS,
    refetchOnMountOrArgChange: true,
  });
  useGetBankingCardsQuery({ userId });
  useGetBankingPocketsQuery({ userId });
  useGetBankingUserPhysicalCardQuery({ userId });
  useGetBankingUsersUserIdQuery({ userId });
  useGetUserUserIdFeaturesQuery({ userId });
}
