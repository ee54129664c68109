import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanHeld } from '@/domain/posLoan/posLoanSelectors';
import './strings';

const TEXTS = {
  none: 'posLoanOnboardingSystemErrorSubtitle',
  maybe: 'posLoanOnboardingSystemErrorMayHaveLoan',
  loan: 'posLoanOnboardingSystemErrorHasLoan',
  barcode: 'posLoanOnboardingSystemErrorHasLoan',
} as const satisfies Record<LoanHeld, string>;

/** An error can come after the loan, and whoever has one mustn't take another. */
export const getLoanErrorText = (held: LoanHeld) => templateTs1(TEXTS[held]);
