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
import { usePayWith } from './usePayWith';

/** For whoever has nothing yet that could pay the loan. */
export const PosLoanOnboardingPaymentTypeSelectionScreen = () => (
  <PaymentMethodsPage
    offer={useAppSelector(selectInAppLoanOffer)}
    testID="pos-loan-payment-type-selection"
  />
);

const TEST_ID = 'pos-loan-payment-method-selection';

export function PosLoanOnboardingPaymentMethodSelectionScreen() {
  const offer = useAppSelector(selectInAppLoanOffer);
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  const { isFetching } = useGetInAppLoanPaymentMethodsQuery({ posLoanId });
  const accounts = useAppSelector(selectInAppLoanAccounts);
  return (
    <PaymentMethodsPage offer={offer} testID={TEST_ID}>
      <KnownMethods
        accounts={accounts && getAccountsFor(offer, accounts)}
        payingId={useAppSelector(selectPayingAccount)?.id}
        isLoading={isFetching}
        onChoose={usePayWith().payWith}
        testID={TEST_ID}
      />
    </PaymentMethodsPage>
  );
}
