import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import '../strings';

/** What the error modal says of a bill that wasn't paid, and always whether money moved. */
export const explainBillError = (error: unknown): ErrorModalPayload =>
  isErrorOfType(error, 422, 'INSUFFICIENT_FUNDS')
    ? {
        headerText: templateTs1('transferNotMadeErrorHeader'),
        subheaderText: templateTs1('billPayNoFundsText'),
        product: 'Cash',
      }
    : explainTransferError(error);
