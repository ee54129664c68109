import { StackActions, useNavigation } from '@react-navigation/native';
import { useCelebration } from '@/core/celebrations/useCelebration';
import { penniesToDollars } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { useCreateFennixAdvanceMutation, useFennixDataQuery } from '@/domain/crewline/crewlineApi';
import { useAdvancePayout } from '@/domain/crewline/useAdvancePayout';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { buildAdvance, type ChosenAdvance, toShortCurrencyFromPennies } from './buildAdvance';
import '../strings';

/** Takes up the offer of an advance, and celebrates where the customer sees their pay. */
export function useSubmitFennix(advance: ChosenAdvance) {
  const navigation = useNavigation();
  const { show } = useCelebration();
  const userId = useAppSelector(selectUserId);
  useGetBankingPocketsQuery({ userId });
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  const { data } = useFennixDataQuery();
  const [create] = useCreateFennixAdvanceMutation();
  const { payOut, isPaying, isChecking } = useAdvancePayout({
    onPaid() {
      navigation.dispatch(StackActions.popTo('CrewlineHome'));
      show({
        eventName: 'CREWLINE_FENNIX',
        showConfetti: true,
        dialogContent: {
          product: 'Crewline',
          title: templateTs1('fennixSuccessTitle'),
          body: templateTs1('fennixSuccessBody', {
            amount: toShortCurrencyFromPennies(advance.amount),
          }),
          mainButton: templateTs1('done'),
        },
      });
    },
  });

  async function send() {
    const reply = await create(buildAdvance(data, advance)).unwrap();
    // Nobody can tell from such a reply whether it was paid; the account does.
    if (!reply.data?.advanceCreate?.advance?.id) throw new LostReplyError();
  }

  return {
    submit() {
      if (pocket) void payOut({ amount: penniesToDollars(advance.amount), pocket, send });
    },
    canSubmit: pocket !== undefined && data !== undefined,
    isPaying,
    isChecking,
  };
}
