/*
 * Reports the loading of the loans on the balance view, with the amounts once they are known.
 */
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import { useLoadEvent } from '@/core/analytics/useLoadEvent';
import type { LoanPocket } from '@/domain/banking/endpoints/loanPocketTypes';
import { getPosLoanPocketNextPaymentAmount } from '@/domain/loans/paymentPriority';

export function useLoanLoadEvent(
  loanBalance: number,
  loans: LoanPocket[],
  status: LoadEventState['status'],
) {
  const properties = {
    NextPayment: getPosLoanPocketNextPaymentAmount(loans),
    LoanBalance: loanBalance,
  };
  // Before loading is done, only the status goes out, so amounts worked out from an unfinished
  // list are not reported.
  useLoadEvent('BalanceLoans', status === 'loaded' ? { status, properties } : { status });
}
