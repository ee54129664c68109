import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { readNow } from '@/core/api/baseQuery/commands';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingCardsApi } from '@/domain/banking/bankingCardsApi';
import { useBankingCommandActivateCardMutation } from '@/domain/banking/commands/cardCommands';
import { CardState } from '@/domain/banking/debitCards';
import type { CardActivationRoutes } from './routes';
import './strings';

const { getBankingCards } = bankingCardsApi.endpoints;

/** What the customer reads from the card. */
export type CardProof = { cardLastFour: string; cardExpirationDate: string };

/** Activates a card, and goes on to its PIN. */
export function useActivateCard() {
  const navigation = useNavigation<NativeStackNavigationProp<CardActivationRoutes>>();
  const store = useAppStore();
  const { dispatch } = store;
  const userId = useAppSelector(selectUserId);
  const [activate] = useBankingCommandActivateCardMutation();
  const runOneAtATime = useOneAtATime();
  const [isActivating, setIsActivating] = useState(false);
  useLoader({
    isLoading: isActivating,
    variant: 'opaque',
    loadingText: { title: templateTs1('activateCardLoading') },
  });

  const activateCard = async (proof: CardProof) => {
    const { data: card, error } = await activate({
      last_four: proof.cardLastFour,
      expiration_date: proof.cardExpirationDate,
    });
    if (!card) {
      dispatch(showErrorModal({ ...explain(error), product: 'Cash' }));
      return;
    }
    // The page for its PIN would take another card before.
    const cards = await readNow(store, getBankingCards, { userId }).catch(() => []);
    const isReady = cards.some(
      ({ card_id, state }) => card_id === card.card_id && state === CardState.Active,
    );
    if (!navigation.isFocused()) return;
    // The form has done its part, and isn't come back to.
    if (isReady) navigation.replace('SetPin', { isCardActivationFlow: true });
    else dispatch(showErrorModal(SLOW()));
  };

  return (proof: CardProof) =>
    runOneAtATime(async () => {
      setIsActivating(true);
      await activateCard(proof).finally(() => setIsActivating(false));
    });
}

const SLOW = () => ({
  product: 'Cash' as const,
  headerText: templateTs1('activateCardSlowHeader'),
  subheaderText: templateTs1('activateCardSlowSubheader'),
});

/** Wrong digits are the customer's to mend. */
const explain = (error: unknown) =>
  isErrorOfType(error, 400, 'CARD_DETAILS_MISMATCH')
    ? {
        headerText: templateTs1('activateCardMismatchHeader'),
        subheaderText: templateTs1('activateCardMismatchSubheader'),
      }
    : explainFailure(error, templateTs1('commandThingCard'));
