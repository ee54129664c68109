import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toDateFormat } from '@/core/dates/formatDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { Biller } from '@/domain/billPay/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { describeBillerAccount } from '../describeBillerAccount';
import { nameDay } from '../payment/paymentDays';
import '../strings';

type RowProps = { borderBottom: boolean; onPress: () => void };

/** A payment that leaves the account on a day ahead. */
export const ComingPaymentRow = ({
  payment,
  ...cell
}: RowProps & { payment: TransactionListTransaction }) => (
  <SmallCell
    LeftmostColumn={<VANTUIcon name="GenericCalendar" size="sxl" product="Cash" />}
    leftColumnPrimaryLabel={payment.description}
    multilinePrimaryLabel
    leftColumnSecondaryLabel={describeComing(payment)}
    multilineSecondaryLabel
    analytics={['BillPayComingPayment']}
    testID={`bill-pay-coming-${payment.trn_id}`}
    {...cell}
  />
);

/** Its `date` may be the day on which it was entered. */
function describeComing({
  amount: dollars,
  user_transaction_date: day,
}: TransactionListTransaction) {
  const amount = toCurrencyFormat(dollars);
  return day
    ? templateTs1('billPayLeavesOn', { amount, day: nameDay(day) })
    : templateTs1('billPayScheduled', { amount });
}

/** Somebody to pay. */
export const BillerRow = ({ biller, ...cell }: RowProps & { biller: Biller }) => (
  <SmallCell
    LeftmostColumn={<VANTUIcon name="CashControlBillPay" size="sxl" product="Cash" />}
    leftColumnPrimaryLabel={biller.name}
    multilinePrimaryLabel
    leftColumnSecondaryLabel={describeBillerAccount(biller)}
    leftColumnTertiaryLabel={describeLast(biller.last_payment)}
    multilineSecondaryLabel
    analytics={['BillPayBiller']}
    testID={`biller-${biller.biller_id}`}
    {...cell}
  />
);

function describeLast(payment?: TransactionListTransaction): string {
  if (!payment) return templateTs1('billPayNeverPaid');
  if (payment.bill_pay_status === 'Payment issue') return templateTs1('billPayLastHadIssue');
  return templateTs1('billPayLastPaid', {
    amount: toCurrencyFormat(payment.amount),
    date: toDateFormat(payment.user_transaction_date ?? payment.date, 'st_month_sn_day'),
  });
}
