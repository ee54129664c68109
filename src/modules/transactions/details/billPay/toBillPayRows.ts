import { type DetailsRowItem, rowOf } from '@/components/transactions/DetailsRow';
import { toCamelCase } from '@/core/format/text';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  toTransactionDetailsDate,
  toTransactionDetailsDateNoTime,
} from '@/domain/transactions/rules/transactionFormats';
import './strings';

export interface BillPayment {
  status?: string;
  from?: string;
  paymentMethod?: string;
  paymentDate: string;
  estimatedPaymentDelivery?: string;
  paymentCompletedDate?: string;
}

export function toBillPayRows(payment: BillPayment): DetailsRowItem[] {
  const { paymentMethod, estimatedPaymentDelivery, paymentCompletedDate } = payment;
  const paidAt = payment.status === 'Paid' ? paymentCompletedDate : undefined;
  return [
    rowOf('from', templateTs1('transactionDetailsBillPayFrom'), payment.from),
    rowOf(
      'type',
      templateTs1('transactionDetailsBillPayType'),
      templateTs1('transactionDetailsBillPayTransType'),
    ),
    rowOf(
      'method',
      templateTs1('transactionDetailsBillPayPaymentMethod'),
      paymentMethod && toCamelCase(paymentMethod),
    ),
    rowOf(
      'date',
      templateTs1('transactionDetailsBillPayPaymentTransDate'),
      toTransactionDetailsDate(payment.paymentDate),
    ),
    rowOf(
      'delivery',
      templateTs1('transactionDetailsBillPayPaymentEstimatedDate'),
      estimatedPaymentDelivery && toTransactionDetailsDateNoTime(estimatedPaymentDelivery),
    ),
    rowOf(
      'paid',
      templateTs1('transactionDetailsBillPayPaymentToBillerDate'),
      paidAt && toTransactionDetailsDate(paidAt),
    ),
  ].flat();
}
