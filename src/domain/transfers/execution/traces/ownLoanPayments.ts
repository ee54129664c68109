import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { readLoanActivity } from '@/domain/banking/pockets/readActivity';
import { mayBeLoanPayment } from '@/domain/transactions/transactionKinds';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import type { PaymentKind } from './PaymentKind';

/** Payments from cards and other banks to a loan of our own: no pocket shows them, so the loan tells. */
export const inOwnLoan: PaymentKind<{ pocketId: string; isByCard: boolean }> = {
  toldAt: 'accounts',
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
  async read(store, { pocketId, isByCard, cents }, options) {
    const rows = await readLoanActivity(store, pocketId, options);
    return (
      rows
        .filter((row) => mayBeLoanPayment(row.loan_transaction_type))
        // A card may still be declined.
        .filter(({ type }) => !isByCard || type !== 'PendingTransaction')
        .filter(({ amount }) => dollarsToPennies(Math.abs(amount)) === cents)
        .map((row) => ({ id: getTransactionKey(row), madeAt: Date.parse(row.date) }))
    );
  },
};
