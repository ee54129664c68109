import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandActivateCardMutation } from '@/domain/banking/commands/cardCommands';
import type { CardActivationRoutes } from './routes';
import './strings';

/** What the customer reads from the card. */
export type CardProof = { cardLastFour: string; cardExpirationDate: string };

/** Activates a card, and goes on to its PIN. */
export function useActivateCard() {
  const navigation = useNavigation<NativeStackNavigationProp<CardActivationRoutes>>();
  const dispatch = useAppDispatch();
  const [activate, { isLoading }] = useBankingCommandActivateCardMutation();
  const runOneAtATime = useOneAtATime();
  useLoader({
    isLoading,
    variant: 'opaque',
    loadingText: { title: templateTs1('activateCardLoading') },
  });

  return ({ cardLastFour, cardExpirationDate }: CardProof) =>
    runOneAtATime(async () => {
      const proof = { last_four: cardLastFour, expiration_date: cardExpirationDate };
      const { data, error } = await activate(proof);
      if (error) dispatch(showErrorModal({ ...explain(error), product: 'Cash' }));
      // The form has done its part, and isn't come back to.
      else if (navigation.isFocused()) {
        navigation.replace('SetPin', { cardId: data.card_id, isCardActivationFlow: true });
      }
    });
}

/** Wrong digits are the customer's to mend. */
const explain = (error: unknown) =>
  isErrorOfType(error, 400, 'CARD_DETAILS_MISMATCH')
    ? {
        headerText: templateTs1('activateCardMismatchHeader'),
        subheaderText: templateTs1('activateCardMismatchSubheader'),
      }
    : explainFailure(error, templateTs1('commandThingCard'));
