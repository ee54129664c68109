import {
  type NavigationProp,
  type RouteProp,
  StackActions,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback } from 'react';
import { PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { LoanEnding } from '@/components/posLoan/ending/LoanEnding';
import { DebitDeclinedPage } from '@/components/posLoan/offers/DebitDeclinedPage';
import { toCurrencyFormat } from '@/core/format/currency';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectHasRecoverableRejection,
  selectPosLoanApplicationSelectedOfferV2,
  selectPosLoanPaymentMethodsV2,
} from '@/domain/posLoan/posLoanSelectors';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { useDeleteRecoverableRejection } from './useDeleteRecoverableRejection';
import './strings';

interface RefusalProps {
  title: string;
  text: string;
  buttonText: string;
  event: string;
  onPress: () => void;
  testID: string;
}

/** Says that something can't pay the loan, and leads to what else could. */
const Refusal = ({ title, text, buttonText, event, onPress, testID }: RefusalProps) => (
  <LoanEnding title={title} texts={[text]} testID={testID}>
    <PrimaryButton analytics={[event]} onPress={onPress} testID={testID}>
      {buttonText}
    </PrimaryButton>
  </LoanEnding>
);

type CardDeclineName =
  | 'PosLoanOnboardingDownpaymentCardDeclineScreen'
  | 'PosLoanOnboardingNonDownpaymentCardDeclineScreen';

/** The bank refused the card just as the loan was taken, so that there is no loan yet. */
export function CardDeclineScreen({
  route,
}: {
  route: RouteProp<PosLoanOnboardingScreens, CardDeclineName>;
}) {
  const navigation = useNavigation();
  const { reasonTitle, reasonText } = route.params ?? {};
  const { down_payment_amount = 0 } = useAppSelector(selectPosLoanApplicationSelectedOfferV2) ?? {};
  const hasSeveral = useAppSelector(selectPosLoanPaymentMethodsV2).length > 1;
  const isDownPayment = route.name === 'PosLoanOnboardingDownpaymentCardDeclineScreen';
  useForgetRefusal(isDownPayment);
  const text = isDownPayment
    ? templateTs1('posLoanOnboardingDownpaymentCardDeclineSubtitle', {
        downpayment: toCurrencyFormat(down_payment_amount),
      })
    : templateTs1('posLoanOnboardingNonDownpaymentCardDeclineSubtitle');
  return (
    <Refusal
      title={reasonTitle || templateTs1('posLoanOnboardingCardDeclineTitle')}
      text={reasonText || text}
      buttonText={templateTs1(
        hasSeveral
          ? 'posLoanOnboardingCardDeclineMultiPaymentMethodPrimaryButtonText'
          : 'posLoanOnboardingCardDeclinePrimaryButtonText',
      )}
      event="ProductLoansDebitCardDecline"
      onPress={() =>
        navigation.dispatch(
          StackActions.replace(
            hasSeveral
              ? 'PosLoanOnboardingPaymentMethodSelectionScreen'
              : 'PosLoanOnboardingDebitCardEntryScreen',
          ),
        )
      }
      testID="pos-loan-card-decline"
    />
  );
}

/** Once the shopper goes on, nothing may be left of the refusal: the lender would take no other card. */
function useForgetRefusal(isDownPayment: boolean) {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  // What brought the shopper here says nothing of the application.
  useGetPosLoanQuery({ posLoanId }, { refetchOnMountOrArgChange: true, skip: !isDownPayment });
  const hasRejection = useLazySelector(selectHasRecoverableRejection);
  const deleteRejection = useDeleteRecoverableRejection();
  const forget = useLatestRef(() => {
    if (isDownPayment && hasRejection()) void deleteRejection();
  });
  useFocusEffect(useCallback(() => () => forget.current(), [forget]));
}

/** The bank account that was typed can't pay the loan. */
export function PosLoanOnboardingAchManualGeneralDeclineScreen({
  route,
}: {
  route: RouteProp<PosLoanOnboardingScreens, 'PosLoanOnboardingAchManualGeneralDeclineScreen'>;
}) {
  const navigation = useNavigation();
  const { reasonTitle, reasonText } = route.params ?? {};
  const hasMethods = useAppSelector(selectPosLoanPaymentMethodsV2).length > 0;
  return (
    <Refusal
      title={reasonTitle || templateTs1('posLoanOnboardingManualAchGeneralDeclineHeader')}
      text={reasonText || templateTs1('posLoanOnboardingManualAchGeneralDeclineSubheader')}
      buttonText={templateTs1('posLoanOnboardingManualAchSelectPaymentMethod')}
      event="ProductLoansBankAccountDecline"
      onPress={() =>
        navigation.dispatch(
          StackActions.popTo(
            hasMethods
              ? 'PosLoanOnboardingPaymentMethodSelectionScreen'
              : 'PosLoanOnboardingPaymentTypeSelectionScreen',
          ),
        )
      }
      testID="pos-loan-bank-account-decline"
    />
  );
}

/** The card can't pay what is due at once. */
export function PosLoanOnboardingDebitDeclinedScreen() {
  const navigation = useNavigation<NavigationProp<PosLoanOnboardingScreens>>();
  const { down_payment_amount } = useAppSelector(selectPosLoanApplicationSelectedOfferV2) ?? {};
  return (
    <DebitDeclinedPage
      downPaymentAmount={down_payment_amount}
      onEnterNew={() => navigation.navigate('PosLoanOnboardingDebitCardEntryScreen')}
      onTryAgain={navigation.goBack}
    />
  );
}
