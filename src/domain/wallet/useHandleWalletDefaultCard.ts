import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { explainFailure } from '@/core/api/explainFailure';
import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { chooseDefaultCard } from './chooseDefaultCard';
import { useGetWalletDefaultCardQuery, useSetWalletDefaultCardMutation } from './haldenWalletApi';
import { selectAllCards } from './walletCards';
import './strings';

const logger = baseLogger.extend('Wallet Card Details');

type DefaultCardChange = {
  cardId: string;
  /** The customer can't be left without a card to pay with. */
  onAttemptToUntoggleOnlyCard?: () => void;
  /** False where something else on the screen tells of the change. */
  showToast?: boolean;
  /** The card only gives a discount. */
  isGrovaneADBin?: boolean;
};

/** The card that pays unless the customer picks another, and how it changes. */
export function useHandleWalletDefaultCard() {
  const dispatch = useAppDispatch();
  const toast = useToast();
  const wallet_id = useAppSelector(selectActiveWalletId) ?? '';
  const { data } = useGetWalletDefaultCardQuery({ wallet_id }, { skip: !wallet_id });
  const getCards = useLazySelector(selectAllCards({ includeRemoved: false }));
  const [setDefaultCard, { isLoading, originalArgs }] = useSetWalletDefaultCardMutation();
  // What was chosen shows at once.
  const walletDefaultCardId = isLoading ? originalArgs?.card_id : data?.default_card_id;

  const handleToggleDefault = async (change: DefaultCardChange): Promise<void> => {
    const { cardId, onAttemptToUntoggleOnlyCard, showToast = true, isGrovaneADBin } = change;
    const card_id = chooseDefaultCard({
      walletCards: getCards(),
      defaultCardId: walletDefaultCardId,
      cardId,
    });
    if (!card_id) return onAttemptToUntoggleOnlyCard?.();
    if (isGrovaneADBin) return logger.error('Unable to set default card');
    const { error } = await setDefaultCard({ card_id, wallet_id });
    if (!error) {
      if (showToast) toast.show({ header: templateTs1('defaultCardUpdated'), product: 'Wallet' });
      return;
    }
    logger.error('Unable to update default card id', { error });
    dispatch(showErrorModal(explainFailure(error, templateTs1('walletDefaultCardThing'))));
  };

  return { handleToggleDefault, walletDefaultCardId };
}
