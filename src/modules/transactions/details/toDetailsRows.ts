import { type DetailsRowItem, rowOf } from '@/components/transactions/DetailsRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import {
  toTransactionDetailsDate,
  toTransactionDetailsDateNoTime,
} from '@/domain/transactions/rules/transactionFormats';
import { getTransactionDetails } from './model/getTransactionDetails';
import './strings';

export const TRACE_ID_ROW = 'transaction-details-trace-id';

/** A row for each value that the transaction has. */
export function toDetailsRows(transaction: BankingTransactionDetails): DetailsRowItem[] {
  const values = getTransactionDetails(transaction);
  const { userTransactionDate, postedDate, fundsAvailable } = values;
  const made = toTransactionDetailsDate(userTransactionDate ?? postedDate ?? '');
  const isPosted = transaction.type === 'PostedTransaction';
  const posted = isPosted && postedDate ? toTransactionDetailsDate(postedDate) : made;
  return [
    rowOf('from', templateTs1('transactionDetailsFromHeader'), values.from),
    rowOf('to', templateTs1('transactionDetailsToHeader'), values.to),
    rowOf('for', templateTs1('transactionDetailsForHeader'), values.for),
    rowOf('type', templateTs1('transactionDetailsTypeHeader'), values.type),
    rowOf('owner', templateTs1('transactionDetailsOwnerHeader'), values.transactionOwnerFirstName),
    rowOf('date', templateTs1('transactionDetailsDateHeader'), made),
    posted === made
      ? []
      : rowOf('posted', templateTs1('transactionDetailsPostedDateHeader'), posted),
    rowOf(
      'funds-available',
      transaction.is_debit
        ? templateTs1('transactionDetailsExpectedHeader')
        : templateTs1('transactionDetailsFundsAvailableHeader'),
      fundsAvailable && toTransactionDetailsDateNoTime(fundsAvailable),
    ),
    rowOf('trace-id', templateTs1('transactionDetailsTraceIdHeader'), values.traceId),
  ].flat();
}
