/*
 * Reduces a credit line's payment summary to one amount and one date.
 */
import type { BankingPocket } from '@/domain/banking/endpoints';

type DuePayment = {
  dueDate?: string;
  /** Dollars. */
  minimumPaymentDue: number;
};

/** What must be paid next, and by when. */
export function getCreditLineDuePaymentInfo(
  creditLine?: Pick<BankingPocket, 'payment_summary'>,
): DuePayment {
  const summary = creditLine?.payment_summary;
  const due = summary?.due_payment_amount || 0;
  switch (summary?.due_status) {
    case 'DUE':
      return { minimumPaymentDue: due, dueDate: summary.due_payment_date };
    case 'OVERDUE':
      // The regular amount wins: 25 due and 40 overdue gives 25, and 40 counts only when nothing
      // regular is due.
      return {
        minimumPaymentDue: due || summary.overdue_payment_amount || 0,
        dueDate: summary.due_payment_date,
      };
    // Also catches a missing summary and unknown statuses.
    default:
      return { minimumPaymentDue: 0 };
  }
}
