import { KnownMethods, PaymentMethodsPage } from '@/components/posLoan/payment/PaymentMethodsPage';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPosLoanPaymentMethodsQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { getDevicesFor } from '@/domain/posLoan/posLoanOffers';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectPayingDevice,
  selectPosLoanApplicationSelectedOfferV2,
} from '@/domain/posLoan/posLoanSelectors';
import { getPosLoanFinancialDeviceId } from '@/domain/transfers/accounts/posLoanFinancialDevice';
import { toFinancialDeviceAccount } from '@/domain/transfers/accounts/TransferAccount';
import { usePayWith } from './usePayWith';

/** For whoever has nothing yet that could pay the loan. */
export const PosLoanOnboardingPaymentTypeSelectionScreen = () => (
  <PaymentMethodsPage
    offer={useAppSelector(selectPosLoanApplicationSelectedOfferV2)}
    testID="pos-loan-payment-type-selection"
  />
);

const TEST_ID = 'pos-loan-payment-method-selection';

export function PosLoanOnboardingPaymentMethodSelectionScreen() {
  const offer = useAppSelector(selectPosLoanApplicationSelectedOfferV2);
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const { data, isFetching } = useGetPosLoanPaymentMethodsQuery({ posLoanId });
  const payingId = getPosLoanFinancialDeviceId(useAppSelector(selectPayingDevice));
  const devices = data && getDevicesFor(offer, data.payment_methods);
  return (
    <PaymentMethodsPage offer={offer} testID={TEST_ID}>
      <KnownMethods
        accounts={devices?.usable.map(toFinancialDeviceAccount)}
        expired={devices?.expired.map(toFinancialDeviceAccount)}
        payingId={payingId}
        isLoading={isFetching}
        onChoose={usePayWith()}
        testID={TEST_ID}
      />
    </PaymentMethodsPage>
  );
}
