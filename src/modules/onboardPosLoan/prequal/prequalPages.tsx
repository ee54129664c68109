import { useState } from 'react';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { PosLoanPrequalPurchasePowerPresentation } from '@/components/posLoan/prequal/PosLoanPrequalPurchasePowerPresentation';
import { PosLoanPrequalSuccessPresentation } from '@/components/posLoan/prequal/PosLoanPrequalSuccessPresentation';
import { PreQualifiedOfferReviewPage } from '@/components/posLoan/prequal/PreQualifiedOfferReviewPage';
import { getFirstPrequalAmount } from '@/components/posLoan/prequal/PrequalOffers';
import { config } from '@/core/settings/config';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type PosLoanApplication, PREQUAL_V2_LOAN_MIN_AMT } from '@/domain/posLoan/endpoints';
import { useGetPOSLoanByPOSLoanIdRequestedAmountQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectPosLoanApplicationV2 } from '@/domain/posLoan/posLoanSelectors';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import '../strings';

/** An approval without offers is none that could be shown. */
const readApproved = (application?: PosLoanApplication) =>
  application?.state === 'APPROVED' && application.offers ? application : undefined;

/** What the shopper could borrow, with offers for any amount they try. */
export function PosLoanPrequalSuccessScreen() {
  const { open } = useNextPosLoanPage();
  const application = useAppSelector(selectPosLoanApplicationV2);
  const posLoanId = useAppSelector(selectPosLoanIdV2) ?? '';
  const limit = readApproved(application)?.spending_power || undefined;
  const [firstAmount] = useState(() => getFirstPrequalAmount(application?.loan_amount, limit));
  const [requestedAmount, setRequestedAmount] = useState(firstAmount);
  const query = useGetPOSLoanByPOSLoanIdRequestedAmountQuery(
    { posLoanId, requestedAmount },
    { skip: !posLoanId },
  );
  // Offers for another amount would tell wrong costs, but the limit is the same for all.
  const offers = readApproved(query.currentData?.application)?.offers ?? [];
  const newestLimit = readApproved(query.data?.application)?.spending_power || limit;
  return (
    <PosLoanPrequalSuccessPresentation
      financeAmount={firstAmount}
      preQualifiedAmount={newestLimit}
      preQualifiedMinAmount={PREQUAL_V2_LOAN_MIN_AMT}
      offers={offers}
      isLoading={query.isFetching}
      hasFailed={query.isError}
      onRequestedAmountChange={setRequestedAmount}
      onContinue={() => open({ name: 'PosLoanPrequalPurchasePowerScreen' })}
    />
  );
}

export const PosLoanPreQualifiedOfferReviewScreen = () => (
  <PreQualifiedOfferReviewPage loanId={useAppSelector(selectPosLoanIdV2)} />
);

export const PosLoanPrequalPurchasePowerScreen = () => (
  <PosLoanPrequalPurchasePowerPresentation
    spendingPower={readApproved(useAppSelector(selectPosLoanApplicationV2))?.spending_power ?? 0}
    onShop={() => openUrlInBrowser(config.GROVANE_COM_MAIN_URL)}
  />
);

const DENIED = 'pos-loan-prequal-denied';

export function PosLoanPrequalDeniedScreen() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  return (
    <Confirmation
      icon="AccountSupport"
      product="Loans"
      title={templateTs1('posLoanOnboardingPrequalDeniedScreenTitle')}
      subtitle={templateTs1('posLoanOnboardingPrequalDeniedScreenSubtitle')}
      footer={
        <Button
          color="productLoans"
          onPress={() => exitOnboarding()}
          analytics={['PosLoanPrequalDeniedScreenBackToGrovaneButton']}
          testID={`${DENIED}-button`}
        >
          {templateTs1('tamloBackToGrovaneButton')}
        </Button>
      }
      testID={DENIED}
    />
  );
}
