import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { selectUserId } from '@/core/store/slices/userSlice';
import { injectedCredtiBuilderOnboardingApi as posLoanApi } from '@/domain/loans/posLoanApi';
import type { PaymentKind } from './PaymentKind';

const MADE = ['PAYMENT', 'PENDING_PAYMENT'];

/** Payments from cards and other banks to a loan of our own: no pocket shows them, so the loan tells. */
export const inOwnLoan: PaymentKind<{ pocketId: string }> = {
  toldAt: 'accounts',
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
  async read({ dispatch, getState }, { pocketId, cents }, options) {
    const { initiate } = posLoanApi.endpoints.getLoanActivityFeedWithSchedule;
    const request = initiate({ pocketId, userId: selectUserId(getState()) }, options);
    const activity = await dispatch(request).unwrap();
    return activity
      .filter(({ category }) => MADE.includes(category))
      .flatMap(({ details }) => details?.transaction ?? [])
      .filter(({ amount }) => dollarsToPennies(amount) === cents)
      .map(({ trn_id, date }) => ({ id: trn_id, madeAt: Date.parse(date) }));
  },
};
