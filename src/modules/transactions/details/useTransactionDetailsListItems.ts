import type { DetailsRowItem } from '@/components/transactions/DetailsRow';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import type { MailedCheck } from '@/domain/transactions/MailedCheck';
import { toTransactionAmount } from '@/domain/transactions/rules/transactionFormats';
import { TRACE_ID_ROW, toDetailsRows } from './toDetailsRows';
import './strings';

type CheckItem = { type: 'check'; amount: string; check: MailedCheck };
export type TransactionDetailsListItem = DetailsRowItem | CheckItem;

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
