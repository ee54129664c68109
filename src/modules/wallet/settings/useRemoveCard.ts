/*
 * Runs the removal of one card and hands its caller the question's modal state, the action to
 * confirm it and a busy flag. A success calls back, shows a toast and sees to the default card; a
 * failure ends in an error modal.
 */
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { useModal } from '@/core/hooks/useModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRemoveWalletCardMutation } from '@/domain/wallet/haldenWalletApi';
import { useHandleWalletDefaultCard } from '@/domain/wallet/useHandleWalletDefaultCard';
import './strings';

/** Takes a card out of the wallet, once the customer has confirmed it. */
export function useRemoveCard(card_id: string, onRemoved?: () => void) {
  const question = useModal();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const runAlone = useOneAtATime();
  const [removeCard, { isLoading }] = useRemoveWalletCardMutation();
  const { handleToggleDefault, walletDefaultCardId } = useHandleWalletDefaultCard();
  const remove = () =>
    runAlone(async () => {
      const { error } = await removeCard({ card_id });
      // Closes the question on either outcome, before the error modal is asked for.
      question.close();
      if (error) {
        dispatch(showErrorModal(explainFailure(error, templateTs1('walletThing'))));
        return;
      }
      onRemoved?.();
      toast.show({ header: templateTs1('walletCardRemoved'), product: 'Wallet' });
      // Otherwise none might pay by default.
      if (walletDefaultCardId === card_id) {
        // The default card's ID was captured when this function was rendered, so the comparison
        // still sees the value from before the removal. No second toast is wanted here.
        await handleToggleDefault({ cardId: card_id, showToast: false });
      }
    });
  return { question, remove, isRemoving: isLoading };
}
