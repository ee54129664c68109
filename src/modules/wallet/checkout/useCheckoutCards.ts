import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { WalletCard } from '@/domain/wallet/endpoints';
import { useGetWalletCardsQuery } from '@/domain/wallet/haldenWalletApi';
import { selectTamloEcomChosenCard, updateTamloEcomChosenCard } from '@/domain/wallet/tamloSlice';
import { useHandleWalletDefaultCard } from '@/domain/wallet/useHandleWalletDefaultCard';
import { isDiscountCard, validTamloCards } from '@/domain/wallet/walletCards';

/** The cards of the shopper's wallet, and the one to pay with. */
export function useCheckoutCards({ isManaging }: { isManaging: boolean }) {
  const dispatch = useAppDispatch();
  const { data, isError, refetch } = useGetWalletCardsQuery({ includeRemoved: false });
  const { handleToggleDefault, walletDefaultCardId } = useHandleWalletDefaultCard();
  const chosenId = useAppSelector(selectTamloEcomChosenCard);
  // A card may have been added meanwhile, or its bank may have blocked one.
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  const cards = data?.cards.filter((card) => !isDiscountCard(card) && card.state !== 'REMOVED');
  const payable = validTamloCards(cards ?? []);
  const wanted = isManaging ? [walletDefaultCardId] : [chosenId, walletDefaultCardId];
  const find = (id: string | undefined) => payable.find(({ card_id }) => card_id === id);
  const chosen = wanted.map(find).find(Boolean) ?? (isManaging ? undefined : payable[0]);

  const choose = ({ card_id }: WalletCard) => {
    if (!isManaging) dispatch(updateTamloEcomChosenCard(card_id));
    else if (card_id !== walletDefaultCardId) void handleToggleDefault({ cardId: card_id });
  };
  return { cards, chosen, choose, hasFailed: isError && !data, retry: refetch };
}
