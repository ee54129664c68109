/*
 * Sends what the customer read from the card and acts on the answer with an error modal or the PIN
 * page. The digits are first held against the cards already known, and a match with an old card
 * ends there without a request. A refusal from the server goes through explain, which gives a
 * mismatch the same wording as the local check.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { explainFailure } from '@/core/api/explainFailure';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingCardsQuery } from '@/domain/banking/bankingCardsApi';
import { useBankingCommandActivateCardMutation } from '@/domain/banking/commands/cardCommands';
import { isUnactivated, isUsed } from '@/domain/banking/debitCardSelectors';
import type { BankingDebitCard } from '@/domain/banking/debitCards';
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
  // Until the cards have loaded the list is empty, isOfOldCard gives false, and the server alone
  // decides.
  const { data: cards = [] } = useGetBankingCardsQuery({ userId: useAppSelector(selectUserId) });
  useLoader({
    isLoading,
    variant: 'opaque',
    loadingText: { title: templateTs1('activateCardLoading') },
  });

  return ({ cardLastFour, cardExpirationDate }: CardProof) =>
    runOneAtATime(async () => {
      if (isOfOldCard(cardLastFour, cards)) {
        dispatch(showErrorModal({ ...explainMismatch(), product: 'Cash' }));
        return;
      }
      const proof = { last_four: cardLastFour, expiration_date: cardExpirationDate };
      // The mutation resolves with data or error and doesn't reject, hence the check below instead
      // of a try.
      const { data, error } = await activate(proof);
      if (error) dispatch(showErrorModal({ ...explain(error), product: 'Cash' }));
      // The form has done its part, and isn't come back to.
      else if (navigation.isFocused()) {
        // The flag is what later lets SetPinScreen offer the card switcher.
        navigation.replace('SetPin', { cardId: data?.card_id, isCardActivationFlow: true });
      }
    });
}

/** Of a card that pays already, while the new one lies there: its record would pass for a yes. */
function isOfOldCard(lastFour: string, cards: BankingDebitCard[]): boolean {
  // Say 1111 is in use and 2222 is new. Typing 1111 finds a used card while a new one waits, which
  // gives true. Typing 3333 finds nothing, and since every() holds for an empty list, it is the
  // length check that gives false. If a card that isn't used shares the digits, the result is
  // false too and the server is asked.
  const meant = cards.filter(({ last_four }) => last_four === lastFour);
  // An unactivated card that was reported damaged doesn't count as a new one.
  const isNew = (card: BankingDebitCard) => isUnactivated(card) && !card.reported_damaged;
  return meant.length > 0 && meant.every(isUsed) && cards.some(isNew);
}

const explainMismatch = () => ({
  headerText: templateTs1('activateCardMismatchHeader'),
  subheaderText: templateTs1('activateCardMismatchSubheader'),
});

/** Wrong digits are the customer's to mend. */
const explain = (error: unknown) =>
  isErrorOfType(error, 400, 'CARD_DETAILS_MISMATCH')
    ? explainMismatch()
    : explainFailure(error, templateTs1('commandThingCard'));
