import { useEffect, useState } from 'react';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import type { WalletCard } from '@/domain/wallet/endpoints';
import {
  useGetWalletCardsQuery,
  useGetWalletDefaultCardQuery,
} from '@/domain/wallet/haldenWalletApi';
import { selectTamloStatus, updateTamloStatus } from '@/domain/wallet/tamloSlice';
import { validTamloCards } from '@/domain/wallet/walletCards';

/** The cards that can pay, and the one that will: the default card unless the customer picks another. */
export function usePaymentCard() {
  const cards = useInitiateCardOnMount();
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const { data: held, isLoading } = useGetWalletDefaultCardQuery(
    { wallet_id },
    { skip: !wallet_id },
  );
  const [pickedId, pickCard] = useState<string>();
  const find = (id?: string) => cards.find(({ card_id }) => card_id === id);
  // Another card than the one that is about to be shown must not be paid with.
  const offered = isLoading ? undefined : (find(held?.default_card_id) ?? cards[0]);
  return { cards, card: find(pickedId) ?? offered, pickCard };
}

/** Reads the cards anew, as one may have been frozen since, and ends the visit if none can pay. */
function useInitiateCardOnMount(): WalletCard[] {
  const dispatch = useAppDispatch();
  const getStatus = useLazySelector(selectTamloStatus);
  const [openedAt] = useState(Date.now);
  const {
    data,
    isFetching,
    startedTimeStamp = 0,
  } = useGetWalletCardsQuery({ includeRemoved: false }, { refetchOnMountOrArgChange: true });
  const cards = validTamloCards(data?.cards ?? EMPTY_ARRAY);
  const isReadAnew = !isFetching && startedTimeStamp >= openedAt;
  const lack = data ? cards.length === 0 && 'CARD_FROZEN' : 'ERROR';
  useEffect(() => {
    // What is read later says nothing of a payment that has begun.
    if (isReadAnew && lack && !getStatus()) dispatch(updateTamloStatus(lack));
  }, [isReadAnew, lack, getStatus, dispatch]);
  return cards;
}
