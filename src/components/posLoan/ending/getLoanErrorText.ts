import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** An error can come after the loan, and whoever has one mustn't take another. */
export function getLoanErrorText(state: string | undefined, isReplyLost = false): string {
  if (state === 'ACCEPTED') return templateTs1('posLoanOnboardingSystemErrorHasLoan');
  return state === 'APPROVED' && isReplyLost
    ? templateTs1('posLoanOnboardingSystemErrorMayHaveLoan')
    : templateTs1('posLoanOnboardingSystemErrorSubtitle');
}
