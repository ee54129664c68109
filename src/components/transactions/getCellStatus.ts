import type { ColorKey } from 'vantu-ui/theme/colors';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { RdcStatusType } from '@/domain/transactions/endpoints';
import type { TransactionVariant } from '@/domain/transactions/getTransactionVariant';
import '@/domain/transactions/strings';

type Row = { variant: TransactionVariant; rdcStatus?: RdcStatusType; isDisputed?: boolean };
/** What stands under the amount. */
type CellStatus = { text: string; color: ColorKey; hasNotMoved?: boolean };

const failed = (text: string): CellStatus => ({ text, color: 'accentE', hasNotMoved: true });

export function getCellStatus({ variant, rdcStatus, isDisputed }: Row): CellStatus | undefined {
  if (rdcStatus === 'DECLINED') return failed(templateTs1('transactionCellDeclined'));
  if (rdcStatus === 'CHECK_RETURNED') return failed(templateTs1('transactionCellReturned'));
  if (variant === 'failed') return failed(templateTs1('transactionCellFailed'));
  if (isDisputed) return { text: templateTs1('transactionCellDisputed'), color: 'accentD' };
  return variant === 'pending'
    ? { text: templateTs1('transactionCellPending'), color: 'contentSecondary' }
    : undefined;
}
