import { type DetailsRowItem, rowOf } from '@/components/transactions/DetailsRow';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  BankingTransactionDetails,
  MailedCheck,
} from '@/domain/transactions/transactionDetails';
import {
  toTransactionAmount,
  toTransactionDetailsDate,
  toTransactionDetailsDateNoTime,
} from '@/domain/transactions/transactionFormats';
import { getTransactionDetails } from './byKind/getTransactionDetails';
import './strings';

type CheckItem = { type: 'check'; amount: string; check: MailedCheck };

export type TransactionDetailsListItem = DetailsRowItem | CheckItem;

const TRACE_ID_ROW = 'transaction-details-trace-id';

/** What the app itself lists of a transaction; `hostScreen` goes into the report of a press. */
export function useTransactionDetailsListItems(
  transaction: BankingTransactionDetails | undefined,
  hostScreen?: string,
): TransactionDetailsListItem[] {
  const { showDialog } = useSpeedBumpDialog();
  if (!transaction) return [];

  const explained = (row: DetailsRowItem): DetailsRowItem => ({
    ...row,
    analytics: ['TransactionDetailsTraceId', { hostScreen }],
    onPress: () =>
      showDialog({
        icon: 'GenericInfo',
        header: templateTs1('transactionDetailsTraceIdTitle'),
        primaryBody: templateTs1('transactionDetailsTraceIdBody', { traceId: row.subtitle }),
        product: 'Cash',
        primaryButton: { text: templateTs1('ok') },
      }),
  });
  const rows = toDetailsRows(transaction).map((row) =>
    row.testID === TRACE_ID_ROW ? explained(row) : row,
  );
  const { mailed_check: check, amount } = transaction;
  return check
    ? [...rows, { type: 'check', amount: toTransactionAmount(amount, true), check }]
    : rows;
}

/** A row for each value that the transaction has. */
function toDetailsRows(transaction: BankingTransactionDetails): DetailsRowItem[] {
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
