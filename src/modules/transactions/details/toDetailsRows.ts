import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/modules/banking/endpoints/transactionDetails';
import {
  toTransactionDetailsDate,
  toTransactionDetailsDateNoTime,
} from '../rules/transactionFormats';
import type { DetailsRowItem } from './DetailsRow';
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
  const row = (name: string, title: string, subtitle: string | undefined) =>
    subtitle ? [{ title, subtitle, testID: `transaction-details-${name}` }] : [];
  return [
    row('from', templateTs1('transactionDetailsFromHeader'), values.from),
    row('to', templateTs1('transactionDetailsToHeader'), values.to),
    row('for', templateTs1('transactionDetailsForHeader'), values.for),
    row('type', templateTs1('transactionDetailsTypeHeader'), values.type),
    row('owner', templateTs1('transactionDetailsOwnerHeader'), values.transactionOwnerFirstName),
    row('date', templateTs1('transactionDetailsDateHeader'), made),
    posted === made ? [] : row('posted', templateTs1('transactionDetailsPostedDateHeader'), posted),
    row(
      'funds-available',
      transaction.is_debit
        ? templateTs1('transactionDetailsExpectedHeader')
        : templateTs1('transactionDetailsFundsAvailableHeader'),
      fundsAvailable && toTransactionDetailsDateNoTime(fundsAvailable),
    ),
    row('trace-id', templateTs1('transactionDetailsTraceIdHeader'), values.traceId),
  ].flat();
}
