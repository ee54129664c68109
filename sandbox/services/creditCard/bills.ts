import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  endOfDay,
  startOfDay,
  subDays,
} from 'date-fns';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { dayOf, timeInSeries } from '../../framework/bankTime.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { plan } from '../banking/calendar.ts';
import { autopayOf } from './autopay.ts';
import { paidCentsOf, payByItself } from './cardPayments.ts';
import { billedCents } from './cardTransactions.ts';

/** As the card's agreement has it, like the least to pay. */
const DAYS_TO_PAY = 25;
const LEAST_CENTS = 25_00;
const LEAST_SHARE = 0.01;

/** Who has had the card for long has a bill to pay. */
const FIRST_DUE_IN_DAYS = 21;
const EARLIER_STATEMENTS = 14;

type Bill = {
  dueAt: Date;
  cents: number;
  minimumCents: number;
  /** All that had ever lowered what is owed when it was written, and what of it was paid. */
  before: { all: number; payments: number };
  /** What was left open of the minimum of earlier bills. */
  late: { cents: number; since: Date };
};

type Bills = {
  /** The latest; a new account has none yet. */
  latest?: Bill;
  nextDueAt: Date;
  /** When the account was opened, and when each bill was written, which ended a statement. */
  closings: Date[];
};

/** Each month's bill is written some weeks before it is due. */
const billsOf = perCustomer((customer): Bills => {
  // Who pays or turns autopay on only on the due day is in time, too.
  const tonight = endOfDay(customer.clock.now());
  if (!cameWith(customer, 'vantu_credit_card')) {
    // There is a whole month to buy first: statements are named by the month in which they begin.
    const firstDueAt = addDays(addMonths(tonight, 1), DAYS_TO_PAY);
    planBill(customer, firstDueAt, 0);
    return { nextDueAt: firstDueAt, closings: [startOfDay(customer.clock.now())] };
  }
  const firstDueAt = addDays(tonight, FIRST_DUE_IN_DAYS);
  planBill(customer, firstDueAt, 1);
  return {
    latest: write(customer, firstDueAt, {
      cents: customer.situation === 'out of money' ? LEAST_CENTS : 0,
      since: dueAfter(firstDueAt, -1),
    }),
    nextDueAt: dueAfter(firstDueAt, 1),
    closings: Array.from({ length: EARLIER_STATEMENTS + 1 }, (_, index) =>
      writtenAt(dueAfter(firstDueAt, index - EARLIER_STATEMENTS)),
    ),
  };
});

/** The months of a new account are counted from the day on which it opens. */
export const startBills = (customer: Customer) => {
  billsOf(customer);
};

const dueAfter = (firstDueAt: Date, months: number) =>
  timeInSeries(firstDueAt, { months: 1 }, months);

const writtenAt = (dueAt: Date) => startOfDay(subDays(dueAt, DAYS_TO_PAY));

const paidUntilNow = (customer: Customer): Bill['before'] => ({
  all: paidCentsOf(customer),
  payments: paidCentsOf(customer, 'PAYMENT'),
});

function write(customer: Customer, dueAt: Date, late: Bill['late']): Bill {
  const cents = billedCents(customer, writtenAt(dueAt));
  const least = Math.max(LEAST_CENTS, Math.round(cents * LEAST_SHARE));
  const minimumCents = Math.min(cents, least + late.cents);
  plan(customer, dueAt.getTime(), () => payBill(customer));
  return { dueAt, cents, minimumCents, before: paidUntilNow(customer), late };
}

function planBill(customer: Customer, firstDueAt: Date, count: number) {
  const dueAt = dueAfter(firstDueAt, count);
  plan(customer, writtenAt(dueAt).getTime(), () => {
    const bills = billsOf(customer);
    bills.latest = write(customer, dueAt, lateOf(customer, bills.latest));
    bills.nextDueAt = dueAfter(firstDueAt, count + 1);
    bills.closings.push(writtenAt(dueAt));
    planBill(customer, firstDueAt, count + 1);
  });
}

const leftOf = (customer: Customer, { cents, before }: Bill) =>
  Math.max(0, cents - (paidUntilNow(customer).all - before.all));

/** Of what must be paid in time. Redeemed points lower what is owed, but they are no payment. */
const dueOf = (customer: Customer, bill: Bill, cents: number) => {
  const paid = paidUntilNow(customer).payments - bill.before.payments;
  return Math.min(leftOf(customer, bill), Math.max(0, cents - paid));
};

function lateOf(customer: Customer, bill: Bill | undefined): Bill['late'] {
  if (!bill) return { cents: 0, since: new Date(customer.clock.now()) };
  const { dueAt, minimumCents, late } = bill;
  const isOver = differenceInCalendarDays(customer.clock.now(), dueAt) > 0;
  const cents = dueOf(customer, bill, isOver ? minimumCents : late.cents);
  return { cents, since: dueOf(customer, bill, late.cents) > 0 ? late.since : dueAt };
}

function payBill(customer: Customer) {
  const autopay = autopayOf(customer);
  const { latest: bill } = billsOf(customer);
  if (!autopay || !bill) return;
  const left = leftOf(customer, bill);
  const wanted = {
    BALANCE: left,
    MINIMUM_DUE: dueOf(customer, bill, bill.minimumCents),
    CUSTOM: Math.min(left, Math.round((autopay.amount ?? 0) * 100)),
  }[autopay.autopay_type];
  if (wanted > 0) payByItself(customer, autopay.financial_device_id, toDollars(wanted));
}

/** Nothing before the first bill. */
export function statementOf(customer: Customer): Pick<CreditCardAccount, 'statement' | 'past_due'> {
  const { latest: bill } = billsOf(customer);
  if (!bill) return {};
  const late = lateOf(customer, bill);
  return {
    statement: {
      due_date: dayOf(bill.dueAt),
      statement_balance: toDollars(leftOf(customer, bill)),
      minimum_due: toDollars(dueOf(customer, bill, bill.minimumCents)),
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
  const { latest, nextDueAt } = billsOf(customer);
  const isAhead = latest && latest.dueAt.getTime() > customer.clock.now();
  return dayOf(isAhead ? latest.dueAt : nextDueAt);
}

/** From one bill to the next, the latest first. */
export const statementPeriodsOf = (customer: Customer): { start: Date; end: Date }[] =>
  billsOf(customer)
    .closings.flatMap((end, index, all) => {
      const start = all[index - 1];
      return start ? { start, end } : [];
    })
    .reverse();
