import { currentDate } from '@/core/dates/dateArithmetic';
import { readDate } from '@/core/dates/readDate';
import type { TransactionListTransaction as Row } from './endpoints';
import {
  isBillPayType,
  isLoanFailedTransactionType,
  isRDCTransferType,
  oneOf,
} from './transactionKinds';

/** How a row is drawn. */
export type TransactionVariant = 'posted' | 'pending' | 'failed';

export function getTransactionVariant(row: Row | undefined): TransactionVariant {
  if (!row) return 'posted';
  if (isRDCTransferType(row.trn_code)) return getRdcTransactionVariant(row);
  const billPayVariant = isBillPayType(row.trn_code) && getBillPayVariant(row);
  if (billPayVariant) return billPayVariant;
  if (isPendingType(row.type) || isHeld(row)) return 'pending';
  return isLoanFailedTransactionType(row.loan_transaction_type) ? 'failed' : 'posted';
}

const isPendingType = oneOf('PendingOrder', 'PendingTransaction', 'PendingRDC');

const isAhead = (date = ''): boolean => readDate(date) > currentDate();

const isHeld = ({ hold, canceled_date }: Row): boolean =>
  isAhead(hold?.end_date) &&
  !canceled_date &&
  (!hold?.cancel_datetime || isAhead(hold.cancel_datetime));

export const getRdcTransactionVariant = ({ type, hold }: Row): 'pending' | 'posted' =>
  type === 'PendingRDC' || isAhead(hold?.end_date) ? 'pending' : 'posted';

/** It never took place, or was taken back before it did. */
export const isCanceled = ({ canceled_date, bill_pay_status }: Row): boolean =>
  Boolean(canceled_date) || bill_pay_status === 'Canceled';

export const isFailedBillPay = (status: string | undefined): boolean =>
  status === 'Canceled' || status === 'Payment issue';

/** A bill that is being paid has its own say; without one it is a row like any other. */
function getBillPayVariant({ bill_pay_status: status }: Row): TransactionVariant | undefined {
  if (isFailedBillPay(status)) return 'failed';
  if (status === 'Scheduled' || status === 'In Progress') return 'pending';
  return status ? 'posted' : undefined;
}
