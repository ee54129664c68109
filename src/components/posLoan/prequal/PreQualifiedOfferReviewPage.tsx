import { useEndsWaiting } from 'vantu-ui/overlay/useEndsWaiting';
import { QuestionPage } from '@/components/QuestionPage';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { FreshLoan } from '../inApp/FreshLoan';
import { PosLoanInStoreLoanDisclosure } from '../inStore/PosLoanInStoreLoanDisclosure';
import { formatPrequalAmount, PrequalOffers, type PrequalOffersProps } from './PrequalOffers';
import { usePrequalOffers } from './usePrequalOffers';
import './strings';

const TEST_ID = 'pos-loan-pre-qualified-offer-review';

/** How much somebody could borrow, and what any part of it would cost. Nothing leads on from here. */
export function PosLoanOnboardingPreQualifiedOfferReviewPresentation(props: PrequalOffersProps) {
  const { preQualifiedAmount } = props;
  useEndsWaiting();
  return (
    <QuestionPage
      title={
        preQualifiedAmount === undefined
          ? templateTs1('posLoanPrequalSuccessTitleWithoutAmount')
          : templateTs1('posLoanPrequalSuccessTitle', {
              amount: formatPrequalAmount(preQualifiedAmount),
            })
      }
      subtitle={templateTs1('posLoanPrequalSuccessSubtitle')}
      testID={TEST_ID}
    >
      <PrequalOffers {...props} testID={TEST_ID} />
      <PosLoanInStoreLoanDisclosure />
    </QuestionPage>
  );
}

function OfferReview({ loan }: { loan: PosLoan }) {
  const { attempt, ...offers } = usePrequalOffers(loan);
  return <PosLoanOnboardingPreQualifiedOfferReviewPresentation key={attempt} {...offers} />;
}

/** The same in the app and in a partner's page, where the loan is named by its `loanId`. */
export const PreQualifiedOfferReviewPage = ({ loanId }: { loanId?: string }) => (
  <FreshLoan loanId={loanId}>{(loan) => <OfferReview loan={loan} />}</FreshLoan>
);
