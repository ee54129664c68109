import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import '../strings';

/** What the error modal says of a check that wasn't mailed, and always whether money moved. */
export function explainCheckError(error: unknown): ErrorModalPayload {
  const reason = REFUSALS.find(([status, type]) => isErrorOfType(error, status, type))?.[2];
  if (!reason) return explainTransferError(error);
  return {
    headerText: templateTs1('mailACheckRefusedHeader'),
    subheaderText: templateTs1(reason),
    product: 'Cash',
  };
}

const REFUSALS = [
  [422, 'INSUFFICIENT_FUNDS', 'mailACheckNoFundsText'],
  [422, 'TRANSFER_DECLINED', 'mailACheckDeclinedText'],
  [400, 'INVALID_ADDRESS', 'mailACheckInvalidAddressText'],
] as const;
