import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { selectUserId } from '@/core/store/slices/userSlice';
import { injectedCredtiBuilderOnboardingApi as posLoanApi } from '@/domain/loans/posLoanApi';
import type { PaymentKind } from './PaymentKind';

/** Payments from cards and other banks to a loan of our own: no pocket shows them, so the loan tells. */
export const inOwnLoan: PaymentKind<{ pocketId: string; isByCard: boolean }> = {
  toldAt: 'accounts',
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
  async read({ dispatch, getState }, { pocketId, isByCard, cents }, options) {
    const { initiate } = posLoanApi.endpoints.getLoanActivityFeedWithSchedule;
    const request = initiate({ pocketId, userId: selectUserId(getState()) }, options);
    const activity = await dispatch(request).unwrap();
    // A card may still be declined.
    const made = isByCard ? ['PAYMENT'] : ['PAYMENT', 'PENDING_PAYMENT'];
    return activity
      .filter(({ category }) => made.includes(category))
      .flatMap(({ details }) => details?.transaction ?? [])
      .filter(({ amount }) => dollarsToPennies(amount) === cents)
      .map(({ trn_id, date }) => ({ id: trn_id, madeAt: Date.parse(date) }));
  },
};
