import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  formatISO,
  setHours,
  startOfHour,
  subDays,
} from 'date-fns';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { plan } from '../banking/calendar.ts';
import { autopayOf } from './autopay.ts';
import { paidCentsOf, payByItself } from './cardPayments.ts';
import { billedCents } from './cardTransactions.ts';

const FIRST_DUE_IN_DAYS = 16;
const DAYS_TO_PAY = 20;
/** After the payments that are scheduled for the same day. */
const AUTOPAY_HOUR = 12;
const LEAST_CENTS = 25_00;

type Bill = {
  dueAt: Date;
  cents: number;
  minimumCents: number;
  /** All that was ever paid to the card before it was written. */
  paidBefore: number;
  /** What was left open of the minimum of earlier bills. */
  late: { cents: number; since: Date };
};

/** The latest bill. Each month's is written some weeks before it is due. */
const latestOf = perCustomer((customer): { bill: Bill } => {
  const noon = startOfHour(setHours(customer.clock.now(), AUTOPAY_HOUR));
  const firstDueAt = addDays(noon, FIRST_DUE_IN_DAYS);
  planBill(customer, firstDueAt, 1);
  return { bill: write(customer, firstDueAt, { cents: 0, since: firstDueAt }) };
});

const writtenAt = (dueAt: Date) => subDays(dueAt, DAYS_TO_PAY);

function write(customer: Customer, dueAt: Date, late: Bill['late']): Bill {
  const cents = billedCents(customer, writtenAt(dueAt));
  const minimumCents = Math.min(cents, LEAST_CENTS + late.cents);
  plan(customer, dueAt.getTime(), () => payBill(customer));
  return { dueAt, cents, minimumCents, paidBefore: paidCentsOf(customer), late };
}

function planBill(customer: Customer, firstDueAt: Date, count: number) {
  const dueAt = addMonths(firstDueAt, count);
  plan(customer, writtenAt(dueAt).getTime(), () => {
    const latest = latestOf(customer);
    latest.bill = write(customer, dueAt, lateOf(customer));
    planBill(customer, firstDueAt, count + 1);
  });
}

/** What is left to pay of a part of the latest bill. */
const leftOf = (customer: Customer, cents: number) =>
  Math.max(0, cents - (paidCentsOf(customer) - latestOf(customer).bill.paidBefore));

function lateOf(customer: Customer): Bill['late'] {
  const { dueAt, minimumCents, late } = latestOf(customer).bill;
  const isOver = differenceInCalendarDays(customer.clock.now(), dueAt) > 0;
  const cents = leftOf(customer, isOver ? minimumCents : late.cents);
  return { cents, since: leftOf(customer, late.cents) > 0 ? late.since : dueAt };
}

function payBill(customer: Customer) {
  const autopay = autopayOf(customer);
  if (!autopay) return;
  const { cents, minimumCents } = latestOf(customer).bill;
  const left = leftOf(customer, cents);
  const wanted = {
    BALANCE: left,
    MINIMUM_DUE: leftOf(customer, minimumCents),
    CUSTOM: Math.min(left, Math.round((autopay.amount ?? 0) * 100)),
  }[autopay.autopay_type];
  if (wanted > 0) payByItself(customer, autopay.financial_device_id, toDollars(wanted));
}

const toDay = (date: Date) => formatISO(date, { representation: 'date' });

export function statementOf(customer: Customer): Pick<CreditCardAccount, 'statement' | 'past_due'> {
  const { dueAt, cents, minimumCents } = latestOf(customer).bill;
  const late = lateOf(customer);
  return {
    statement: {
      due_date: toDay(dueAt),
      statement_balance: toDollars(leftOf(customer, cents)),
      minimum_due: toDollars(leftOf(customer, minimumCents)),
    },
    past_due:
      late.cents > 0
        ? {
            past_due_amount: toDollars(late.cents),
            past_due_days: differenceInCalendarDays(customer.clock.now(), late.since),
          }
        : undefined,
  };
}

/** When a bill is paid by itself next. */
export function nextPaymentDate(customer: Customer): string {
  const { dueAt } = latestOf(customer).bill;
  return toDay(dueAt.getTime() > customer.clock.now() ? dueAt : addMonths(dueAt, 1));
}
