/*
 * Works out where an account's payments stand and whether the account that pays by itself holds
 * too little. The answer of isAutoPayAtRisk is what creditBuilderStatusOf takes as `isAtRisk`,
 * since it doesn't look at balances itself. Both accept an undefined pocket.
 */
import type { CreditBuilderPocket } from './endpoints';

/** Where the account's payments stand. */
export const CreditBuilderState = {
  Completed: 'Completed',
  Overdue: 'Overdue',
  AutopayOff: 'AutopayOff',
  AutopayAtRisk: 'AutopayAtRisk',
  AutopayOn: 'AutopayOn',
  AutopayError: 'AutopayError',
} as const;
export type CreditBuilderState = (typeof CreditBuilderState)[keyof typeof CreditBuilderState];

/** Nothing more is paid into it. */
export const isClosed = ({ credit_builder_loan_terms: terms }: CreditBuilderPocket): boolean =>
  terms?.loan_status === 'CANCELED' || terms?.loan_status === 'COMPLETED';

export function creditBuilderStatusOf(pocket: CreditBuilderPocket | undefined, isAtRisk: boolean) {
  const summary = pocket?.credit_builder_payment_summary;
  const terms = pocket?.credit_builder_loan_terms;
  const installments = terms?.installments ?? 0;
  // The live count comes first, then the last one known, then the full number of installments, as
  // if none were paid. `??` lets a live 0 stand, which means that all is paid.
  const knownRemaining =
    summary?.payments_remaining ??
    pocket?.credit_builder_payment_summary_snapshot?.payments_remaining ??
    terms?.installments;
  const paymentsRemaining = knownRemaining ?? 0;
  // Nobody is told that all is paid while the account is open and doesn't say so.
  const isCompleted =
    knownRemaining === undefined ? terms?.loan_status !== 'ACTIVE' : knownRemaining === 0;
  const isPaymentOverdue = summary?.due_status === 'OVERDUE';
  const isAutopayOn = pocket?.auto_pay !== undefined;
  // The order is the priority: a late payment hides the state of autopay, and `isAtRisk` matters
  // just when autopay is on.
  const stateOfOpenPayments = () => {
    if (isPaymentOverdue) return CreditBuilderState.Overdue;
    if (!isAutopayOn) return CreditBuilderState.AutopayOff;
    return isAtRisk ? CreditBuilderState.AutopayAtRisk : CreditBuilderState.AutopayOn;
  };
  return {
    state: isCompleted ? CreditBuilderState.Completed : stateOfOpenPayments(),
    isAutopayOn,
    isPaymentOverdue,
    isPaymentDue: summary?.due_status === 'DUE',
    duePaymentOffsetDays: summary?.due_payment_offset_days,
    isCreditBuilderCanceled: terms?.loan_status === 'CANCELED',
    isCreditBuilderCompleted: terms?.loan_status === 'COMPLETED',
    cancelReason: terms?.cancellation_reason,
    paymentsRemaining,
    paidMonths: Math.max(0, installments - paymentsRemaining),
    pocketId: pocket?.pocket_id ?? '',
  };
}

const DAYS_AT_RISK = 7;

type AutoPaySource = { autoPayAmount?: number; availableBalance?: number };

/** Whether the account that pays holds too little shortly before the payment. */
export function isAutoPayAtRisk(
  pocket: CreditBuilderPocket | undefined,
  { autoPayAmount, availableBalance }: AutoPaySource,
): boolean {
  const { due_status, due_payment_offset_days: days } =
    pocket?.credit_builder_payment_summary ?? {};
  // Once OVERDUE, the days count from the due date onwards and can't be held against the limit.
  // The test of auto_pay also rules out an undefined pocket, which isClosed couldn't take apart.
  if (due_status === 'OVERDUE' || !pocket?.auto_pay || isClosed(pocket)) return false;
  if (days === undefined || availableBalance === undefined || autoPayAmount === undefined) {
    return false;
  }
  // With 49.99 for a payment of 50 this is true at 7 days and false at 8; with exactly 50 it is
  // false.
  return availableBalance < autoPayAmount && days <= DAYS_AT_RISK;
}
