/*
 * Lets a customer apply without entering details again: the loan from LoadedLoan yields the terms,
 * and submitting passes those documents to apply. If the terms fail to load, a failure card
 * replaces them inside the same presentation.
 */
import { OnboardingTermsAndConditions } from '@/components/onboarding/terms/lendingTerms';
import { LoadedLoan } from '@/components/posLoan/inApp/LoadedLoan';
import { PosLoanOnboardingExistingUserPresentation } from '@/components/posLoan/review/PosLoanOnboardingExistingUserPresentation';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { useApplyForLoan } from './useApplyForLoan';
import { useLoanTerms } from './useLoanTerms';
import '../strings';

const TEST_ID = 'pos-loan-onboarding-existing-user';

/** Customers whose identity is proven apply with what is on file. */
export const PosLoanOnboardingExistingUserScreen = () => (
  <LoadedLoan>{(loan) => <ExistingUser loan={loan} />}</LoadedLoan>
);

/**
 * Takes the loan as a prop so that useLoanTerms has one from the first render. hasTerms goes to
 * the presentation, which also holds the submit handler.
 */
function ExistingUser({ loan }: { loan: PosLoan }) {
  const { documents, hasTerms, hasFailed } = useLoanTerms(loan);
  const apply = useApplyForLoan();
  return (
    <PosLoanOnboardingExistingUserPresentation
      hasTerms={hasTerms}
      handleSubmit={() => apply(documents)}
      testID={TEST_ID}
    >
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('posLoanTermsFailedTitle')}
          testID={`${TEST_ID}-terms-failed`}
        />
      ) : (
        <OnboardingTermsAndConditions termsAndConditions={documents} ecbsvRequired={false} />
      )}
    </PosLoanOnboardingExistingUserPresentation>
  );
}
