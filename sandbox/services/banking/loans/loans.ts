import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  formatISO,
  parseISO,
  subMonths,
} from 'date-fns';
import type { PocketDispute } from '@/domain/banking/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { linkedAccountEndingIn } from '../outside/linkedAccounts.ts';

type Installment = { dueAt: Date; cents: number; paidCents: number };

export type LoanPayment = {
  id: string;
  at: Date;
  cents: number;
  /** As the ledger calls it, such as "AUTOPAY_PAYMENT". */
  kind: string;
  /** The account that paid, where that is known. */
  from?: string;
  sourceType: string;
  /** Between banks money takes a day. */
  isOnItsWay?: boolean;
};

export type Loan = {
  id: string;
  /** As the customer sees it. */
  number: string;
  name: string;
  installments: Installment[];
  /** How many payments were agreed on. */
  agreedPayments: number;
  /** The oldest first. */
  payments: LoanPayment[];
  /** Payments come every two weeks, or else every month. */
  isBiweekly: boolean;
  /** What pays it by itself. */
  autoPaySourceId?: string;
  isCanceled: boolean;
  /** The store has yet to take the money. */
  isProcessing?: boolean;
  /** All that is left must be paid at once. */
  isDueNow?: boolean;
  lateFeeCents: number;
  /** An ISO date. */
  pausedUntil?: string;
  disputes?: PocketDispute[];
};

type Terms = {
  name: string;
  payments: number;
  paid: number;
  cents: number;
  /** From today to the first payment that is open; less than 0 when it is overdue. */
  nextInDays: number;
  /** The last digits of the linked account that pays it. */
  autoPayFrom?: string;
  /** From today to the end of the pause. */
  pausedForDays?: number;
} & Partial<Pick<Loan, 'isBiweekly' | 'isCanceled'>>;

function openLoan(customer: Customer, terms: Terms, index: number): Loan {
  const {
    name,
    payments,
    paid,
    cents,
    nextInDays,
    autoPayFrom,
    isBiweekly = false,
    isCanceled = false,
    pausedForDays,
  } = terms;
  const next = addDays(customer.clock.now(), nextInDays);
  const dueDate = (payment: number) => {
    const step = payment - paid;
    if (isBiweekly) return addDays(next, 14 * step);
    return step < 0 ? subMonths(next, -step) : addMonths(next, step);
  };
  const id = `loan-${name.toLowerCase().replaceAll(/\W+/g, '-')}-${customer.userId}`;
  const installments = Array.from({ length: payments }, (_, payment) => ({
    dueAt: dueDate(payment),
    cents,
    paidCents: payment < paid ? cents : 0,
  }));
  const loan: Loan = {
    id,
    number: `PL-${48_210 + index * 137}`,
    name,
    installments,
    agreedPayments: payments,
    payments: installments.slice(0, paid).map(({ dueAt }, payment) => ({
      id: `${id}-payment-${payment + 1}`,
      at: dueAt,
      cents,
      kind: autoPayFrom ? 'AUTOPAY_PAYMENT' : 'PAYMENT',
      sourceType: 'POS_LOAN_REPAYMENT_ACH',
    })),
    isBiweekly,
    autoPaySourceId: autoPayFrom && linkedAccountEndingIn(customer, autoPayFrom)?.linked_account_id,
    isCanceled,
    lateFeeCents: 0,
  };
  if (pausedForDays) pause(loan, addDays(customer.clock.now(), pausedForDays), customer);
  return loan;
}

const TERMS: Partial<Record<Customer['situation'], Terms[]>> = {
  everything: [
    {
      name: 'Trailhead Cycles',
      payments: 4,
      paid: 2,
      cents: 62_50,
      nextInDays: 3,
      isBiweekly: true,
    },
    {
      name: 'Hearth & Loom',
      payments: 6,
      paid: 1,
      cents: 83_25,
      nextInDays: 12,
      autoPayFrom: '6612',
    },
    { name: 'Soundly Audio', payments: 3, paid: 3, cents: 41_00, nextInDays: -10 },
    { name: 'Pixel Harbor', payments: 4, paid: 0, cents: 52_00, nextInDays: 30, isCanceled: true },
  ],
  'two of each': [
    { name: 'Trailhead Cycles', payments: 4, paid: 1, cents: 62_50, nextInDays: 5 },
    { name: 'Hearth & Loom', payments: 4, paid: 2, cents: 62_50, nextInDays: 5 },
  ],
  'out of money': [
    {
      name: 'Wexford Appliances',
      payments: 6,
      paid: 2,
      cents: 74_00,
      nextInDays: -26,
      pausedForDays: 33,
    },
  ],
  'overdue loan': [
    { name: 'Wexford Appliances', payments: 6, paid: 2, cents: 74_00, nextInDays: -9 },
    {
      name: 'Northpeak Outfitters',
      payments: 4,
      paid: 1,
      cents: 28_75,
      nextInDays: 2,
      isBiweekly: true,
    },
    { name: 'Greenrow Garden', payments: 3, paid: 3, cents: 33_40, nextInDays: 4 },
  ],
};

/** What the customer bought and pays back in parts. */
export const loansOf = perCustomer((customer): Loan[] =>
  'vantu_pos_loan' in customer.enrollments.peek()
    ? (TERMS[customer.situation] ?? []).map((terms, index) => openLoan(customer, terms, index))
    : [],
);

export const findLoan = (customer: Customer, id: string | undefined): Loan | undefined =>
  loansOf(customer).find((one) => one.id === id);

export function requireLoan(customer: Customer, id: string | undefined): Loan {
  const loan = findLoan(customer, id);
  if (!loan) throw notFound('LOAN_NOT_FOUND');
  return loan;
}

export type LoanChange = { name: string } & Partial<
  Pick<
    Loan,
    'isCanceled' | 'isProcessing' | 'isDueNow' | 'lateFeeCents' | 'pausedUntil' | 'disputes'
  >
> & {
    /** Forgets the payments made so far: the next is the first. */
    isNew?: boolean;
  };

const isOpen = ({ cents, paidCents }: Installment) => paidCents < cents;

export const centsOf = (parts: { cents: number }[]) =>
  parts.reduce((total, { cents }) => total + cents, 0);

/**
 * What the customer has yet to pay, the first due first, and how much of it. What is on its way from
 * another bank is paid for them, though the loan counts it only once it has arrived.
 */
export function unpaidOf({ installments, payments }: Loan): Pick<Installment, 'dueAt' | 'cents'>[] {
  let onItsWay = centsOf(payments.filter((payment) => payment.isOnItsWay));
  return installments.filter(isOpen).flatMap(({ dueAt, cents, paidCents }) => {
    const left = cents - paidCents;
    const covered = Math.min(left, onItsWay);
    onItsWay -= covered;
    return covered < left ? [{ dueAt, cents: left - covered }] : [];
  });
}

/**
 * After a pause the next payment is due on its last day, and the others as long after it as before. What was late
 * already stays so.
 */
function pause(loan: Loan, until: Date, { clock }: Customer) {
  loan.pausedUntil = formatISO(until, { representation: 'date' });
  const toCome = loan.installments.filter(
    (each) => isOpen(each) && differenceInCalendarDays(each.dueAt, clock.now()) >= 0,
  );
  const days = toCome[0] ? differenceInCalendarDays(until, toCome[0].dueAt) : 0;
  for (const each of toCome) each.dueAt = addDays(each.dueAt, Math.max(days, 0));
}

/** Nothing is left to pay later. */
function askForAll(customer: Customer, loan: Loan) {
  const [first, ...more] = loan.installments.filter(isOpen);
  if (!first) return;
  first.dueAt = new Date(customer.clock.now());
  first.cents += centsOf(more);
  loan.installments = loan.installments.filter((each) => !more.includes(each));
}

/** What tests and developers change of a loan from outside. */
export function changeLoan(customer: Customer, { name, isNew, ...change }: LoanChange) {
  const loan = loansOf(customer).find((one) => one.name === name);
  if (!loan) throw notFound('LOAN_NOT_FOUND');
  Object.assign(loan, change);
  if (change.pausedUntil) pause(loan, parseISO(change.pausedUntil), customer);
  if (change.isDueNow) askForAll(customer, loan);
  if (!isNew) return;
  loan.installments = loan.installments.filter(isOpen);
  loan.agreedPayments = loan.installments.length;
  loan.payments = [];
}
