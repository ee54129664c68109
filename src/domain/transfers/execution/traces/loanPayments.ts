import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_LOAN_CACHE_TAG,
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
  HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { dollarsToPennies } from '@/core/format/currency';
import type { LoanScheduleItem } from '@/domain/payLater/endpoints';
import { payLaterApi } from '@/domain/payLater/payLaterApi';
import type { PaymentKind } from './PaymentKind';

const PAID: string[] = ['SETTLEMENT_INITIATED', 'SETTLEMENT_CONFIRMED'];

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
    const { schedule } = await dispatch(request).unwrap();
    const isUnclear = ({ status, amount }: LoanScheduleItem) =>
      !status || (PAID.includes(status) && amount === undefined);
    // What can't be read there may have been paid all the same.
    if (!schedule || schedule.some(isUnclear))
      throw new Error('The loan doesn’t tell what was paid');
    return schedule
      .filter(
        ({ status, amount = 0 }) =>
          PAID.includes(status) && dollarsToPennies(Math.abs(amount)) === cents,
      )
      .map(({ item_id, date }, index, paid) => {
        const sameDay = paid.slice(0, index).filter((one) => one.date === date);
        return { id: item_id ?? `${date} ${sameDay.length}` };
      });
  },
};
