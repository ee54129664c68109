import { StackActions, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { createNavigationInfoButton } from '@/core/header/headerButtons';
import { screenOptions } from '@/core/header/navigationHeader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { explainAdvanceAmount } from '@/domain/crewline/advanceTexts';
import type { FennixAdvanceEligibility } from '@/domain/crewline/endpoints';
import { useAdvanceEligibilityQuery, vantuCrewlineFennixApi } from '@/domain/crewline/fennixApi';
import { useAdvancePayout } from '@/domain/crewline/useAdvancePayout';
import { selectGroupedPocketTransferAccounts } from '@/domain/transfers/accounts/pocketAccountLists';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import { getNavigationSubtitleString } from './fennixTexts';
import { type FilledTerm, fillTerms } from './fillTerms';

const { useCreateAdvanceMutation } = vantuCrewlineFennixApi;

/** From choosing how much of the pay to have now until it is in the account. */
export function useFennixDeposit() {
  const navigation = useNavigation();
  const userId = useAppSelector(selectUserId);
  const pay = useAdvanceEligibilityQuery();
  const pockets = useGetBankingPocketsQuery({ userId });
  const account = useAppSelector(selectGroupedPocketTransferAccounts(userId)).checkingAccount;
  const eligibility = pay.data;
  const keypad = useKeypadAmount();
  const [createAdvance] = useCreateAdvanceMutation();
  const confirmation = useSheet();
  const about = useSheet();
  const [isConfirming, setIsConfirming] = useState(false);
  const [terms, setTerms] = useState<FilledTerm[]>([]);
  const { amount } = keypad;
  const payDate = eligibility?.payDate ?? '';
  const { payOut, isPaying, isChecking } = useAdvancePayout({
    onPaid: () =>
      navigation.dispatch(
        StackActions.replace('FennixDepositSuccessInterstitial', { amount, payDate }),
      ),
    onFailed: confirmation.closeSheet,
  });
  useActivityAhead(account);
  useFennixHeader(eligibility, about.openSheet);
  // A browser's back button closes the sheet alone.
  usePreventRemove(isConfirming && !isPaying, confirmation.closeSheet);

  const limits = eligibility && explainAdvanceAmount(amount, eligibility);
  const inDoubt = usePaymentInDoubt({ to: 'account from pay', isBusy: isPaying });

  function review() {
    if (!eligibility || !account) return;
    const accountNumber = account.account.account_number;
    setTerms(fillTerms(eligibility.authorizationTerms, { amount, accountNumber }));
    setIsConfirming(true);
    confirmation.openSheet();
  }

  function confirm() {
    if (!eligibility || !account) return;
    const clientAuthorization = {
      acceptedTerms: eligibility.authorizationTerms,
      signatureURL: '',
      buttonText: 'continue',
    };
    void payOut({
      amount,
      pocket: account.account,
      send: () => createAdvance({ amount, clientAuthorization }).unwrap(),
    });
  }

  return {
    keypad,
    eligibility,
    account,
    isBusy: isPaying,
    refusal: limits?.refusal,
    hint: inDoubt ?? limits?.hint,
    canContinue: limits?.isAllowed === true && account !== undefined,
    hasFailed: (pay.isError && !eligibility) || (pockets.isError && !account),
    review,
    about,
    confirmation: {
      actionSheetRef: confirmation.actionSheetRef,
      amount,
      account,
      payDate,
      terms,
      isPaying,
      isChecking,
      onConfirm: confirm,
      onDismiss: () => setIsConfirming(false),
    },
  };
}

/** Says what is available, and leads to why. */
function useFennixHeader(eligibility: FennixAdvanceEligibility | undefined, onInfo: () => void) {
  const navigation = useNavigation();
  const subtitle = getNavigationSubtitleString(eligibility);
  useLayoutEffect(() => {
    const headerRight = subtitle
      ? createNavigationInfoButton({ onPress: onInfo, analytics: ['FennixDepositLearnMore'] })
      : undefined;
    navigation.setOptions(screenOptions({ subtitle, headerRight }));
  }, [navigation, subtitle, onInfo]);
}
