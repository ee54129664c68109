import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_TRANSACTION_FETCH_LIMIT,
} from '@/core/api/constants/generalConstants';
import { dollarsToPennies } from '@/core/format/currency';
import { selectUserId } from '@/core/store/slices/userSlice';
import { creditBuilderPocketsApi } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { mayBeLoanPayment } from '@/domain/transactions/transactionKinds';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import type { PaymentKind } from './PaymentKind';

/** Payments from cards and other banks to the credit builder, which keeps a list of its own. */
export const inCreditBuilder: PaymentKind<{ pocketId: string }> = {
  toldAt: 'accounts',
  touches: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
  async read({ dispatch, getState }, { pocketId, cents }, options) {
    const { initiate } =
      creditBuilderPocketsApi.endpoints.getCreditBuilderPocketsPocketIdTransactions;
    const limit = BANKING_TRANSACTION_FETCH_LIMIT;
    const userId = selectUserId(getState());
    const rows = await dispatch(initiate({ pocketId, userId, limit }, options)).unwrap();
    return rows
      .filter((row) => mayBeLoanPayment(row.loan_transaction_type))
      .filter(({ amount }) => dollarsToPennies(Math.abs(amount)) === cents)
      .map((row) => ({ id: getTransactionKey(row), madeAt: Date.parse(row.date) }));
  },
};
