import type {
  LoanPaymentSummary,
  LoanPocket,
  ReceivableSummary,
} from '@/domain/banking/endpoints/loanPocketTypes';

type SummaryDate = keyof Pick<LoanPaymentSummary, 'next_due_date' | 'paid_in_full_date'>;
type ReceivableDate = keyof Pick<
  ReceivableSummary,
  'due_payment_date' | 'overdue_payment_date' | 'oldest_overdue_payment_date'
>;
export type LoanDate = SummaryDate | ReceivableDate;

const isSummaryDate = (key: LoanDate): key is SummaryDate =>
  key === 'next_due_date' || key === 'paid_in_full_date';

function dateOf({ loan_payment_summary: summary }: LoanPocket, key: LoanDate) {
  return isSummaryDate(key) ? summary?.[key] : summary?.receivable_summary?.[key];
}

/** The oldest first, and those without the date after all others. */
export const sortLoans = (loans: LoanPocket[], key: LoanDate): LoanPocket[] =>
  [...loans].sort((one, other) => {
    const [first, second] = [dateOf(one, key), dateOf(other, key)];
    if (first && second) return first.localeCompare(second);
    return Number(second !== undefined) - Number(first !== undefined);
  });
