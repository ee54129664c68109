import { readDate } from '@/core/dates/readDate';
import type { LoanPocket, ReceivableSummary } from './endpoints';
import { receivableOf } from './loanRules';

type ReadDate = (receivable: ReceivableSummary) => string | undefined;

/** The pocket of this status with the earliest date; of equal ones, and without dates, the first. */
function findEarliest(
  pockets: LoanPocket[],
  status: ReceivableSummary['due_status'],
  dateOf: ReadDate,
): LoanPocket | undefined {
  const timeOf = (pocket: LoanPocket) => {
    const receivable = receivableOf(pocket);
    const date = receivable && dateOf(receivable);
    return date ? readDate(date).getTime() : Number.NaN;
  };
  return pockets
    .filter((pocket) => receivableOf(pocket)?.due_status === status)
    .reduce<LoanPocket | undefined>(
      (kept, pocket) => (!kept || timeOf(pocket) < timeOf(kept) ? pocket : kept),
      undefined,
    );
}

export const getOldestOverduePosLoanPocket = (pockets: LoanPocket[]) =>
  findEarliest(
    pockets,
    'OVERDUE',
    (receivable) => receivable.oldest_overdue_payment_date ?? receivable.overdue_payment_date,
  );
export const getClosestDuePosLoanPocket = (pockets: LoanPocket[]) =>
  findEarliest(pockets, 'DUE', ({ due_payment_date }) => due_payment_date);

/** The loan to pay first, if any has a payment due. */
export const getHighestPaymentPriorityPosLoanPocket = (pockets: LoanPocket[]) =>
  getOldestOverduePosLoanPocket(pockets) ?? getClosestDuePosLoanPocket(pockets);

/** Dollars of the payment that is due first. */
export const getPosLoanPocketNextPaymentAmount = (pockets: LoanPocket[]): number =>
  receivableOf(getHighestPaymentPriorityPosLoanPocket(pockets))?.due_payment_amount ?? 0;
