import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardAccount, CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { getPaymentThresholds, type Owed, type PaymentThresholds } from './amounts';
import { formatPaymentDay } from './paymentDays';
import './strings';

/** A payment to the card that hasn't arrived yet. */
export type EarlierPayment = {
  id: string;
  /** Dollars. */
  amount: number;
  /**
   * When it will be made, empty where the bank doesn't tell. One without a day is on its way: some balances count it at once,
   * others when it has arrived.
   */
  day?: string;
};

const DAY_LENGTH = '2025-09-07'.length;

export const getEarlierPayments = (activity: CreditCardTransaction[] = []): EarlierPayment[] =>
  activity
    .filter(({ type, status }) => type === 'PAYMENT' && status === 'PENDING')
    .map(({ transaction_id: id, amount, is_cancelable, transaction_date }) => ({
      id,
      amount: Math.abs(amount),
      day: is_cancelable ? (transaction_date ?? '').slice(0, DAY_LENGTH) : undefined,
    }));

const sumOf = (payments: EarlierPayment[]) => sumDollars(payments.map(({ amount }) => amount));

/** Dollars that will be paid without the customer doing anything. */
export const getScheduledAmount = (earlier: EarlierPayment[]): number =>
  sumOf(earlier.filter(({ day }) => day !== undefined));

export function getOwed(account: CreditCardAccount | undefined, earlier: EarlierPayment[]): Owed {
  const balance = account?.total_balance;
  return {
    thresholds: leaveOutScheduled(
      getPaymentThresholds(account),
      earlier,
      account?.statement?.due_date,
    ),
    balance,
    left: sumDollars([balance ?? 0, -getScheduledAmount(earlier)]),
    earlier,
  };
}

/** Only to be compared with itself: it changes once the card lists a payment, or counts it. */
export const measureLeft = ({ balance = 0, earlier }: Owed): number =>
  sumDollars([balance, -sumOf(earlier)]);

/** What is left to pay once the scheduled payments are made; of a bill, once those in time are. */
export function leaveOutScheduled(
  owed: PaymentThresholds,
  earlier: EarlierPayment[],
  dueDate = '',
): PaymentThresholds {
  const inTime = sumOf(earlier.filter(({ day }) => day && day <= dueDate.slice(0, DAY_LENGTH)));
  const less = (amount: number | undefined, paid: number) =>
    amount === undefined ? undefined : Math.max(0, sumDollars([amount, -paid]));
  return {
    // What is late is late until then.
    pastDueBalance: owed.pastDueBalance,
    minimumPaymentDue: less(owed.minimumPaymentDue, inTime),
    statementBalance: less(owed.statementBalance, inTime),
    currentBalance: less(owed.currentBalance, getScheduledAmount(earlier)),
  };
}

export function describeEarlierPayment({ amount: dollars, day }: EarlierPayment): string {
  const amount = toCurrencyFormat(dollars);
  if (day === undefined) return templateTs1('creditCardPayOnItsWay', { amount });
  return day
    ? templateTs1('creditCardPayScheduledAlready', { amount, day: formatPaymentDay(day) })
    : templateTs1('creditCardPayScheduledSomeDay', { amount });
}
