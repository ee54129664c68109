import { differenceInCalendarDays, parseISO } from 'date-fns';
import type { LoanPaymentSummary, LoanPocket, ReceivableSummary } from '@/domain/loans/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { midnightOf } from '../../../framework/bankTime.ts';
import { toDollars } from '../../../framework/money.ts';
import { openPocket } from '../pockets/openPocket.ts';
import { toReply } from '../pockets/pockets.ts';
import { centsLeft } from './loanPayments.ts';
import { centsOf, type Loan, unpaidOf } from './loans.ts';

/** Payments further away aren't asked for yet. */
const ASKED_FOR_DAYS = 15;
const APR = 14.9;

function receivableSummary(loan: Loan, now: number): ReceivableSummary {
  const open = unpaidOf(loan);
  const daysUntil = (date: Date) => differenceInCalendarDays(date, now);
  const overdue = open.filter(({ dueAt }) => daysUntil(dueAt) < 0);
  const next = open.find(({ dueAt }) => daysUntil(dueAt) >= 0);
  const isAskedFor = next !== undefined && daysUntil(next.dueAt) <= ASKED_FOR_DAYS;
  const [oldest] = overdue;
  return {
    due_status: oldest ? 'OVERDUE' : isAskedFor ? 'DUE' : 'NONE',
    ...(next && {
      due_payment_date: midnightOf(next.dueAt),
      due_payment_offset_days: daysUntil(next.dueAt),
    }),
    ...(isAskedFor && { due_payment_amount: toDollars(next.cents) }),
    ...(oldest && {
      overdue_payment_amount: toDollars(centsOf(overdue)),
      overdue_payment_date: midnightOf(oldest.dueAt),
      oldest_overdue_payment_date: midnightOf(oldest.dueAt),
      oldest_overdue_payment_offset_days: -daysUntil(oldest.dueAt),
    }),
  };
}

function paymentSummary(loan: Loan, now: number): LoanPaymentSummary {
  const [next] = unpaidOf(loan);
  const left = centsLeft(loan);
  const paidCents = loan.installments.reduce((sum, installment) => sum + installment.paidCents, 0);
  const receivable_summary = receivableSummary(loan, now);
  const lastPayment = loan.payments.at(-1);
  return {
    // After the last due date there is none to come.
    next_due_date: next && receivable_summary.due_payment_date && midnightOf(next.dueAt),
    due_now: loan.isDueNow === true && next !== undefined,
    is_paid_in_full: left === 0,
    paid_in_full_date: left === 0 && lastPayment ? midnightOf(lastPayment.at) : undefined,
    loan_progress_percentage: Math.round((100 * paidCents) / centsOf(loan.installments)),
    payoff_quote_now: toDollars(left),
    late_fees: toDollars(loan.lateFeeCents),
    payments_due_text: loan.isBiweekly ? 'Every two weeks' : 'Every month',
    receivable_summary,
  };
}

export function toLoanPocket(customer: Customer, loan: Loan): LoanPocket {
  const total = toDollars(centsOf(loan.installments));
  const summary = paymentSummary(loan, customer.clock.now());
  return {
    ...toReply(openPocket(customer, { pocket_id: loan.id, name: loan.name, type: 'PosLoan' })),
    type: 'PosLoan',
    balance: summary.payoff_quote_now ?? 0,
    active_features: [],
    delete_requirements: undefined,
    disputes: loan.disputes,
    auto_pay: loan.autoPaySourceId ? { payment_source_id: loan.autoPaySourceId } : undefined,
    pos_loan_terms: {
      is_fully_settled: !loan.isCanceled && !loan.isProcessing,
      is_canceled: loan.isCanceled,
      credit_limit: total,
      total_disbursement_amount: total,
      apr: APR,
      duration_text: `${loan.agreedPayments} payments`,
      customer_facing_loan_id: loan.number,
      paused_until_date: loan.pausedUntil && midnightOf(parseISO(loan.pausedUntil)),
    },
    loan_payment_summary: summary,
  };
}
