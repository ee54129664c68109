import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CardLoanPaymentStatus } from '@/domain/loans/endpoints';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import './strings';

/** The card's bank took the payment in, and then didn't say yes. */
export class CardLoanPaymentError extends Error {
  constructor(readonly status: Exclude<CardLoanPaymentStatus, 'COMPLETED'>) {
    super(`The card payment of a loan ended as ${status}`);
    this.name = 'CardLoanPaymentError';
  }
}

/** What the error modal says of a loan payment that wasn't made, or may have been. */
export function explainLoanPayment(error: unknown): ErrorModalPayload {
  const product = 'Loans';
  if (!(error instanceof CardLoanPaymentError)) return { ...explainTransferError(error), product };
  switch (error.status) {
    case 'NETWORK_DECLINE':
      return {
        headerText: templateTs1('debitCardDeclinedHeader'),
        subheaderText: templateTs1('debitCardDeclinedSubheader'),
        buttonText: templateTs1('debitCardDeclinedButton'),
        product,
      };
    case 'FAILED':
      return {
        headerText: templateTs1('loanCardFailedHeader'),
        subheaderText: templateTs1('loanCardFailedSubheader'),
        product,
      };
    default:
      return {
        headerText: templateTs1('loanCardUnknownHeader'),
        subheaderText: templateTs1('loanCardUnknownSubheader'),
        product,
      };
  }
}
