import { LoadedLoan } from '@/components/posLoan/inApp/LoadedLoan';
import { PosLoanOnboardingOfferSelectionPresentation } from '@/components/posLoan/offers/PosLoanOnboardingOfferSelectionPresentation';
import { useAppSelector } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { selectInAppLoanOffer } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { useChooseOffer } from './useChooseOffer';

/** Has the customer choose one of the lender's offers. */
export function PosLoanOnboardingOfferSelectionScreen() {
  const { choose, isChoosing } = useChooseOffer();
  const chosenId = useAppSelector(selectInAppLoanOffer)?.offer_id;
  return (
    <LoadedLoan>
      {({ offers = EMPTY_ARRAY, loan_amount = 0 }) => (
        <PosLoanOnboardingOfferSelectionPresentation
          offers={offers}
          amount={loan_amount}
          chosenId={chosenId}
          isLoading={isChoosing}
          onSubmit={choose}
        />
      )}
    </LoadedLoan>
  );
}
