/*
 * Loads the application and its payment methods, shows offer, amount, account and terms, and
 * passes an acceptance on to useAcceptPosLoanOffer. The two queries fill the cache, while most of
 * what is shown is read through selectors. Changing the account opens the page of payment methods.
 */
import { PosLoanReviewPresentation } from '@/components/posLoan/offers/PosLoanReviewPresentation';
import { useLoader } from '@/core/loader/useLoader';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useAppSelector } from '@/core/store/hooks';
import {
  useGetPosLoanPaymentMethodsQuery,
  useGetPosLoanQuery,
} from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import {
  selectPayingDevice,
  selectPosLoanAmountFromResponseV2,
  selectPosLoanApplicationSelectedOfferV2,
  selectPosLoanApplicationV2,
} from '@/domain/posLoan/posLoanSelectors';
import { toFinancialDeviceAccount } from '@/domain/transfers/accounts/TransferAccount';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import { useAcceptPosLoanOffer } from './useAcceptPosLoanOffer';

/** Shows what the loan costs and what pays it. Exactly that is accepted. */
export function PosLoanOnboardingReviewScreen() {
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const application = useGetPosLoanQuery({ posLoanId });
  const methods = useGetPosLoanPaymentMethodsQuery({ posLoanId });
  // May be undefined, in which case no account is shown and submitting does nothing.
  const device = useAppSelector(selectPayingDevice);
  const { open } = useNextPosLoanPage();
  const { accept, isAccepting } = useAcceptPosLoanOffer();
  const { startTimeTracking } = useTimeTracker();
  // In RTK Query isLoading is true only for a first load without data, so a later refetch doesn't
  // cover the page again.
  const isLoading = application.isLoading || methods.isLoading;
  // Accepting is left out here, because useAcceptPosLoanOffer brings up a loader of the same look
  // itself. The presentation below is told of both.
  useLoader({ isLoading, variant: 'opaque', iconColor: 'productLoansPrimary' });
  return (
    <PosLoanReviewPresentation
      isLoading={isLoading || isAccepting}
      offer={useAppSelector(selectPosLoanApplicationSelectedOfferV2)}
      loanAmount={useAppSelector(selectPosLoanAmountFromResponseV2)}
      account={device && toFinancialDeviceAccount(device)}
      tcs={useAppSelector(selectPosLoanApplicationV2)?.terms_and_conditions ?? {}}
      onChangeAccount={() => open({ name: 'PosLoanOnboardingPaymentMethodSelectionScreen' })}
      onSubmit={(isAutopayEnabled) => {
        // Leaves before the timer starts, so a press without a device isn't measured as a
        // submission.
        if (!device) return;
        startTimeTracking('Submit', { eventContext: 'Pay Later Onboarding' });
        // The very device the account above was made from is sent, so what the shopper saw is what
        // pays.
        accept({ payment_method: device, autopay_enabled: isAutopayEnabled });
      }}
    />
  );
}
