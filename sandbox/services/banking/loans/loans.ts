import { addDays, addMonths, subMonths } from 'date-fns';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';

type Installment = { dueAt: Date; cents: number; isPaid: boolean };

export type Loan = {
  id: string;
  /** As the customer sees it. */
  number: string;
  name: string;
  installments: Installment[];
  /** Payments come every two weeks, or else every month. */
  isBiweekly: boolean;
  hasAutoPay: boolean;
  /** The last digits of the linked account that pays it, where checking doesn't. */
  autoPayFrom?: string;
  isCanceled: boolean;
};

type Terms = {
  name: string;
  payments: number;
  paid: number;
  cents: number;
  /** From today to the first payment that is open; less than 0 when it is overdue. */
  nextInDays: number;
} & Partial<Loan>;

function openLoan(customer: Customer, terms: Terms, index: number): Loan {
  const { payments, paid, cents, nextInDays, isBiweekly = false, ...rest } = terms;
  const next = addDays(customer.clock.now(), nextInDays);
  const dueDate = (payment: number) => {
    const step = payment - paid;
    if (isBiweekly) return addDays(next, 14 * step);
    return step < 0 ? subMonths(next, -step) : addMonths(next, step);
  };
  return {
    id: `loan-${rest.name.toLowerCase().replaceAll(/\W+/g, '-')}-${customer.userId}`,
    number: `PL-${48_210 + index * 137}`,
    installments: Array.from({ length: payments }, (_, payment) => ({
      dueAt: dueDate(payment),
      cents,
      isPaid: payment < paid,
    })),
    isBiweekly,
    hasAutoPay: false,
    isCanceled: false,
    ...rest,
  };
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
      hasAutoPay: true,
      autoPayFrom: '6612',
    },
    { name: 'Soundly Audio', payments: 3, paid: 3, cents: 41_00, nextInDays: -10 },
    { name: 'Pixel Harbor', payments: 4, paid: 0, cents: 52_00, nextInDays: 30, isCanceled: true },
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

export function requireLoan(customer: Customer, id: string | undefined): Loan {
  const loan = loansOf(customer).find((one) => one.id === id);
  if (!loan) throw notFound('LOAN_NOT_FOUND');
  return loan;
}
