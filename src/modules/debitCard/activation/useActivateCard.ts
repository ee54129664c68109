import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { USER_CHECKLIST_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { invalidateTags } from '@/core/api/invalidateTags';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandActivateCardMutation } from '@/domain/banking/commands/newCardCommands';
import type { CardActivationRoutes } from './routes';
import { useAwaitActiveCard } from './useAwaitActiveCard';
import './strings';

/** What the customer reads from the card. */
export type CardProof = { cardLastFour: string; cardExpirationDate: string };

/** Activates a card, waits until it can have a PIN, and goes on to that. */
export function useActivateCard() {
  const navigation = useNavigation<NativeStackNavigationProp<CardActivationRoutes>>();
  const dispatch = useAppDispatch();
  const [activate] = useBankingCommandActivateCardMutation();
  const awaitActiveCard = useAwaitActiveCard();
  const runOneAtATime = useOneAtATime();
  const [isActivating, setIsActivating] = useState(false);
  useLoader({
    isLoading: isActivating,
    variant: 'opaque',
    loadingText: { title: templateTs1('activateCardLoading') },
  });

  const activateAndWait = async (proof: CardProof) => {
    const { data: card, error } = await activate({
      last_four: proof.cardLastFour,
      expiration_date: proof.cardExpirationDate,
    });
    if (!card) {
      dispatch(showErrorModal(describeRefusal(error)));
      return;
    }
    invalidateTags(dispatch, [USER_CHECKLIST_CACHE_TAG]);
    const isReady = await awaitActiveCard(card.card_id);
    if (!navigation.isFocused()) return;
    // The form has done its part, and isn't come back to.
    if (isReady) navigation.replace('SetPin', { isCardActivationFlow: true });
    else dispatch(showErrorModal(SLOW()));
  };

  return (proof: CardProof) =>
    runOneAtATime(async () => {
      setIsActivating(true);
      await activateAndWait(proof).finally(() => setIsActivating(false));
    });
}

const SLOW = () => ({
  product: 'Cash' as const,
  headerText: templateTs1('activateCardSlowHeader'),
  subheaderText: templateTs1('activateCardSlowSubheader'),
});

/** Wrong digits are the customer's to mend; for the rest there are the usual words. */
const describeRefusal = (error: unknown) =>
  isErrorOfType(error, 400, 'CARD_DETAILS_MISMATCH')
    ? {
        product: 'Cash' as const,
        headerText: templateTs1('activateCardMismatchHeader'),
        subheaderText: templateTs1('activateCardMismatchSubheader'),
      }
    : { product: 'Cash' as const };
