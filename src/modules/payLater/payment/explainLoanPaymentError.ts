import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainPaymentError } from '@/domain/transfers/execution/explainPaymentError';
import { EarlierTryError } from '@/domain/transfers/execution/makeOnce';
import { LoanPaymentRefusedError } from './LoanPaymentRefusedError';
import './strings';

/** Says why the loan wasn't paid, or that nobody can tell. */
export function explainLoanPaymentError(error: unknown): ErrorModalPayload {
  const rest = { buttonText: templateTs1('ok'), product: 'Loans' } as const;
  if (error instanceof LoanPaymentRefusedError) {
    return { headerText: error.title, subheaderText: error.text, ...rest };
  }
  // The lender has answered the earlier try, but its answer may have been a refusal.
  if (error instanceof EarlierTryError) {
    return {
      headerText: templateTs1('loanPayAnsweredTitle'),
      subheaderText: templateTs1('loanPayAnsweredText'),
      ...rest,
    };
  }
  return explainPaymentError(error, { texts: 'loanPay', product: 'Loans' });
}
