import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { addToastToQueue, showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useBankingCommandTerminatePocketVirtualCardMutation } from '@/domain/banking/commands/pocketCommands';
import type { BankingPocket } from '@/domain/banking/endpoints';
import type { CardRoutes } from '../routes';
import { VIRTUAL_CARD_DELETED_TOAST } from './virtualCardDeletedToast';
import '../strings';

/**
 * Deletes the card, and leads back once no pocket has it anymore: to the debit card, or to the savings
 * of that name.
 */
export function useDeleteVirtualCard(pocket_virtual_card_id: string, savingsName?: string) {
  const navigation = useNavigation<NavigationProp<CardRoutes>>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const userId = useAppSelector(selectUserId);
  const { refetch } = useGetBankingPocketsQuery({ userId });
  const [terminate] = useBankingCommandTerminatePocketVirtualCardMutation();
  const [awaitPockets] = usePromisifiedPolling({ query: useGetBankingPocketsQuery });
  const hasTried = useRef(false);
  const [isDeleting, setIsDeleting] = useState(false);

  const isGoneFrom = (pockets: BankingPocket[]) =>
    pockets.every((pocket) => pocket.pocket_virtual_card_id !== pocket_virtual_card_id);

  /** Whether it is gone. An error modal tells of a failure. */
  async function remove(): Promise<boolean> {
    // An earlier try may have worked, although no reply said so.
    const { data: pockets } = hasTried.current ? await refetch() : {};
    if (pockets && isGoneFrom(pockets)) return true;
    hasTried.current = true;
    const { error } = await terminate({ pocket_virtual_card_id });
    if (error) return false;
    try {
      await awaitPockets({ userId }, isGoneFrom);
      return true;
    } catch {
      if (navigation.isFocused()) dispatch(showErrorModal());
      return false;
    }
  }

  async function deleteCard() {
    setIsDeleting(true);
    if (!(await remove())) return setIsDeleting(false);
    if (savingsName !== undefined) {
      toast.show({
        header: templateTs1(VIRTUAL_CARD_DELETED_TOAST, { pocketName: savingsName }),
        product: 'Savings',
        delay: ONE_SEC_IN_MS,
      });
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    dispatch(addToastToQueue(VIRTUAL_CARD_DELETED_TOAST));
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo('CardDetails'));
  }

  return { deleteCard, isDeleting };
}
