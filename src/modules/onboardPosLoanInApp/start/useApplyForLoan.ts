import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { useAcceptTCs } from '@/domain/onboarding/submission/useAcceptTCs';
import { useSubmitLoan } from '@/domain/posLoan/inApp/loanSteps';
import { useAwaitDecision } from './useAwaitDecision';

/** Gives a function that applies for the loan, once, and leads on by what the lender decides. */
export function useApplyForLoan(texts?: Parameters<typeof useAwaitDecision>[0]) {
  const acceptTerms = useAcceptTCs();
  const submit = useSubmitLoan();
  const awaitDecision = useAwaitDecision(texts);
  const { startTimeTracking } = useTimeTracker();
  return (documents: TermsReference[]) =>
    awaitDecision(async (pos_loan_id) => {
      startTimeTracking('Submit', { eventContext: 'Onboarding - POS Loan' });
      return submit({ pos_loan_id, tcs: await acceptTerms(documents) });
    });
}
