import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToastToQueue, showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useBankingCommandTerminatePocketVirtualCardMutation } from '@/domain/banking/commands/pocketCommands';
import type { CardRoutes } from '../routes';
import { VIRTUAL_CARD_DELETED_TOAST } from './virtualCardDeletedToast';

/** Deletes the card, and leads back to the debit card once no pocket has it anymore. */
export function useDeleteVirtualCard(pocket_virtual_card_id: string) {
  const navigation = useNavigation<NavigationProp<CardRoutes>>();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  const [terminate] = useBankingCommandTerminatePocketVirtualCardMutation();
  const [awaitPockets] = usePromisifiedPolling({
    query: useGetBankingPocketsQuery,
    // The card is being deleted, whether or not one look at the pockets fails.
    continuePollingIfError: true,
  });
  const [isDeleting, setIsDeleting] = useState(false);

  async function deleteCard() {
    setIsDeleting(true);
    const { error } = await terminate({ pocket_virtual_card_id });
    // The error modal tells the customer.
    if (error) return setIsDeleting(false);
    try {
      await awaitPockets({ userId }, (pockets) =>
        pockets.every((pocket) => pocket.pocket_virtual_card_id !== pocket_virtual_card_id),
      );
    } catch {
      setIsDeleting(false);
      if (navigation.isFocused()) dispatch(showErrorModal());
      return;
    }
    dispatch(addToastToQueue(VIRTUAL_CARD_DELETED_TOAST));
    navigation.dispatch(StackActions.popTo('CardDetails'));
  }

  return { deleteCard, isDeleting };
}
