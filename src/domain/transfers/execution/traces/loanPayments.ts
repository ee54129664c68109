import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_LOAN_CACHE_TAG,
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
  HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { payLaterApi } from '@/domain/payLater/payLaterApi';
import type { PaymentKind } from './PaymentKind';

/** Payments to a lender, who lists them with the loan, by their days. */
export const inLoanSchedule: PaymentKind<{ loansAccountId: string; loanId: string }> = {
  toldAt: 'loan',
  touches: [
    HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
    HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
    HALDEN_PAY_LATER_LOAN_CACHE_TAG,
    HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
    HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ],
  async read({ dispatch }, { loansAccountId: accountId, loanId, cents }, options) {
    const request = payLaterApi.endpoints.getLoanById.initiate({ accountId, loanId }, options);
    const { schedule = [] } = await dispatch(request).unwrap();
    return schedule
      .filter(
        ({ status, amount = 0 }) =>
          (status === 'SETTLEMENT_INITIATED' || status === 'SETTLEMENT_CONFIRMED') &&
          dollarsToPennies(amount) === cents,
      )
      .map(({ item_id, date }, index, paid) => {
        const sameDay = paid.slice(0, index).filter((one) => one.date === date);
        return { id: item_id ?? `${date} ${sameDay.length}` };
      });
  },
};
