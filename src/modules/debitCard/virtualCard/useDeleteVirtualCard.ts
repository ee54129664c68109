/*
 * Terminates a virtual card, then tells the customer and leaves the screen. With a savings name it
 * shows the toast itself and goes back one step; without one it queues the toast for
 * CheckingVirtualCardCell and returns to CardDetails.
 */
import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useAppDispatch } from '@/core/store/hooks';
import { addToastToQueue } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useBankingCommandTerminatePocketVirtualCardMutation } from '@/domain/banking/commands/pocketCommands';
import type { CardRoutes } from '../routes';
import { VIRTUAL_CARD_DELETED_TOAST } from './virtualCardDeletedToast';
import '../strings';

/** Deletes the card, and leads back: to the debit card, or to the savings of that name. */
export function useDeleteVirtualCard(pocket_virtual_card_id: string, savingsName?: string) {
  const navigation = useNavigation<NavigationProp<CardRoutes>>();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const [terminate, { isLoading, isSuccess }] =
    useBankingCommandTerminatePocketVirtualCardMutation();

  async function deleteCard() {
    // The mutation resolves with an error field and does not throw. On failure nothing is shown or
    // left from here, and isDeleting falls back to false.
    const { error } = await terminate({ pocket_virtual_card_id });
    if (error) return;
    // Compared with undefined and not by truthiness, so an empty savings name still counts as
    // savings.
    if (savingsName !== undefined) {
      toast.show({
        header: templateTs1(VIRTUAL_CARD_DELETED_TOAST, { pocketName: savingsName }),
        product: 'Savings',
        delay: ONE_SEC_IN_MS,
      });
      // The customer may have left during the request; going back then would close some other
      // screen.
      if (navigation.isFocused()) navigation.goBack();
      return;
    }
    // Queued even if this screen has lost focus, so the message waits for the next time the cell's
    // screen is in view.
    dispatch(addToastToQueue(VIRTUAL_CARD_DELETED_TOAST));
    if (navigation.isFocused()) navigation.dispatch(StackActions.popTo('CardDetails'));
  }

  // Busy until the screen has gone.
  return { deleteCard, isDeleting: isLoading || isSuccess };
}
