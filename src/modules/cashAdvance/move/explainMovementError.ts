import { readMember } from '@/core/api/apiErrorPredicates';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import '../strings';

/** By the type of the refusal. */
const REFUSALS = new Map<unknown, string>([
  ['ADVANCE_UNAVAILABLE', 'cashAdvanceUnavailableRefusalText'],
  ['AMOUNT_OUT_OF_LIMITS', 'cashAdvanceTermsChangedText'],
  ['FEE_CHANGED', 'cashAdvanceTermsChangedText'],
  ['AMOUNT_ABOVE_OWED', 'cashAdvancePaymentOverpayErrorText'],
  ['INSUFFICIENT_FUNDS', 'cashAdvancePaymentNotEnoughFundsErrorText'],
]);

/** What the error modal says, and always whether money moved. */
export function explainMovementError(error: unknown): ErrorModalPayload {
  const text = REFUSALS.get(readMember(error, 'data', 'type'));
  if (!text) return explainTransferError(error);
  return {
    headerText: templateTs1('transferNotMadeErrorHeader'),
    subheaderText: templateTs1(text),
    product: 'Cash',
  };
}
