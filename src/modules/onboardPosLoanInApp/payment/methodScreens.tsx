import { KnownMethods, PaymentMethodsPage } from '@/components/posLoan/payment/PaymentMethodsPage';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetInAppLoanPaymentMethodsQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import {
  selectInAppLoanAccounts,
  selectInAppLoanOffer,
  selectPayingAccount,
} from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { getAccountsFor } from '@/domain/posLoan/inApp/loanAccounts';
import { useNextLoanPage } from '../useNextLoanPage';
import { usePayWith } from './usePayWith';

const useNewMethods = () => {
  const { navigation } = useNextLoanPage();
  return {
    offer: useAppSelector(selectInAppLoanOffer),
    onAddCard: () => navigation.navigate('PosLoanOnboardingDebitCardEntryScreen'),
    onAddBank: () => navigation.navigate('PosLoanOnboardingAchManualEntryScreen'),
  };
};

/** For whoever has nothing yet that could pay the loan. */
export const PosLoanOnboardingPaymentTypeSelectionScreen = () => (
  <PaymentMethodsPage {...useNewMethods()} testID="pos-loan-payment-type-selection" />
);

const TEST_ID = 'pos-loan-payment-method-selection';

export function PosLoanOnboardingPaymentMethodSelectionScreen() {
  const newMethods = useNewMethods();
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  const { isFetching, refetch } = useGetInAppLoanPaymentMethodsQuery({ posLoanId });
  const accounts = useAppSelector(selectInAppLoanAccounts);
  return (
    <PaymentMethodsPage {...newMethods} testID={TEST_ID}>
      <KnownMethods
        accounts={accounts && getAccountsFor(newMethods.offer, accounts)}
        payingId={useAppSelector(selectPayingAccount)?.id}
        isLoading={isFetching}
        onRetry={refetch}
        onChoose={usePayWith().payWith}
        testID={TEST_ID}
      />
    </PaymentMethodsPage>
  );
}
