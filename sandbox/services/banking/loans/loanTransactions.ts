import { differenceInCalendarDays } from 'date-fns';
import type { LoanActivityItem } from '@/domain/loans/endpoints';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { toDollars } from '../../../framework/money.ts';
import type { Entry } from '../ledger/ledger.ts';
import { type Loan, type LoanPayment, unpaidOf } from './loans.ts';

const dollars = (cents: number) => `$${toDollars(cents).toFixed(2)}`;

const toEntry = (loan: Loan, payment: LoanPayment): Entry => ({
  pocketId: loan.id,
  pocket_name: loan.name,
  pocket_type: 'PosLoan',
  trn_id: payment.id,
  sequence_number: 1,
  amount: toDollars(payment.cents),
  is_debit: false,
  category: 'Loan payment',
  date: payment.at.toISOString(),
  description: `${dollars(payment.cents)} ${payment.isOnItsWay ? 'on its way' : 'paid'}`,
  client_display: {
    title: loan.name,
    details: [
      { title: 'Paid to', value: loan.name },
      ...(payment.from ? [{ title: 'Paid from', value: payment.from }] : []),
      { title: 'Date', value: payment.at.toISOString() },
    ],
  },
  trn_code: TRN_CODE.LOAN_PAYMENT,
  source_type: payment.sourceType,
  type: payment.isOnItsWay ? 'PendingTransaction' : 'PostedTransaction',
  loan_transaction_type: payment.kind,
});

const latestFirst = (one: Entry, other: Entry) => other.date.localeCompare(one.date);

export const loanEntries = (loan: Loan): Entry[] =>
  loan.payments.map((payment) => toEntry(loan, payment)).sort(latestFirst);

/** The list that a loan has like other pockets lacks what is on its way. */
export const postedLoanEntries = (loan: Loan): Entry[] =>
  loanEntries(loan).filter(({ type }) => type === 'PostedTransaction');

export const findLoanEntry = (loans: Loan[], id: unknown): Entry | undefined =>
  loans.flatMap(loanEntries).find(({ trn_id }) => trn_id === id);

/** What is to come, then what was, the latest first. */
export function activityOf(customer: Customer, loan: Loan): LoanActivityItem[] {
  const now = customer.clock.now();
  const open = unpaidOf(loan).map(({ dueAt, cents }) => {
    const isMissed = differenceInCalendarDays(dueAt, now) < 0;
    return {
      category: isMissed ? 'MISSED_PAYMENT' : 'UPCOMING_PAYMENT',
      description: `${dollars(cents)} ${isMissed ? 'missed' : 'due'}`,
      date: dueAt.toISOString(),
    };
  });
  const made = loanEntries(loan).map((transaction) => ({
    category: transaction.type === 'PendingTransaction' ? 'PAYMENT_ON_ITS_WAY' : 'PAYMENT',
    description: transaction.description,
    date: transaction.date,
    details: { transaction },
  }));
  const fee = {
    category: 'LATE_PAYMENT_FEE',
    description: `${dollars(loan.lateFeeCents)} late fee`,
    date: new Date(now).toISOString(),
  };
  return [...open, ...(loan.lateFeeCents > 0 ? [fee] : []), ...made].sort((one, other) =>
    other.date.localeCompare(one.date),
  );
}
