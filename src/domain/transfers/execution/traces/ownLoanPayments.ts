import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { selectUserId } from '@/core/store/slices/userSlice';
import { injectedCredtiBuilderOnboardingApi as posLoanApi } from '@/domain/loans/posLoanApi';
import { mayBeLoanPayment } from '@/domain/transactions/transactionKinds';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import type { PaymentKind } from './PaymentKind';

/** Whatever else the loan's activity tells of may be a payment, on its way or made. */
const NOT_PAID = ['MISSED_PAYMENT', 'FAILED_PAYMENT', 'LATE_PAYMENT_FEE', 'MONEY_BACK'];

/** Payments from cards and other banks to a loan of our own: no pocket shows them, so the loan tells. */
export const inOwnLoan: PaymentKind<{ pocketId: string; isByCard: boolean }> = {
  toldAt: 'accounts',
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
  async read({ dispatch, getState }, { pocketId, isByCard, cents }, options) {
    const { initiate } = posLoanApi.endpoints.getLoanActivityFeedWithSchedule;
    const request = initiate({ pocketId, userId: selectUserId(getState()) }, options);
    const activity = await dispatch(request).unwrap();
    return (
      activity
        .filter(({ category }) => !NOT_PAID.includes(category))
        .flatMap(({ details }) => details?.transaction ?? [])
        .filter((row) => mayBeLoanPayment(row.loan_transaction_type))
        // A card may still be declined.
        .filter(({ type }) => !isByCard || type !== 'PendingTransaction')
        .filter(({ amount }) => dollarsToPennies(Math.abs(amount)) === cents)
        .map((row) => ({ id: getTransactionKey(row), madeAt: Date.parse(row.date) }))
    );
  },
};
