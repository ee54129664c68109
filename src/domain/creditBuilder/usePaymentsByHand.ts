/*
 * Reads an account's transactions once and sorts them two ways: booked loan payments, and credits
 * still pending, whose sum is returned. Both cover only the rows that one request with the fetch
 * limit brings.
 */
import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { sumDollars } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { mayBeLoanPayment } from '@/domain/transactions/transactionKinds';
import { useGetCreditBuilderPocketsPocketIdTransactionsQuery } from './creditBuilderPocketsApi';

/** What was paid without autopay, and how much of all payments other banks have yet to deliver. */
export function usePaymentsByHand(pocketId = '', options?: { refetchOnMountOrArgChange: boolean }) {
  const userId = useAppSelector(selectUserId);
  // `skip` comes after the spread, so options can't start a request without a pocket id.
  const query = useGetCreditBuilderPocketsPocketIdTransactionsQuery(
    { pocketId, userId, limit: BANKING_TRANSACTION_FETCH_LIMIT },
    { ...options, skip: !pocketId },
  );
  const rows = query.data ?? [];
  const payments = rows.filter((row) => row.loan_transaction_type === 'PAYMENT');
  const pending = rows.filter(
    (row) =>
      row.type === 'PendingTransaction' &&
      !row.is_debit &&
      mayBeLoanPayment(row.loan_transaction_type),
  );
  // Signs are dropped before adding, so pending rows of -20 and 15 make 35.
  return { query, payments, onItsWay: sumDollars(pending.map(({ amount }) => Math.abs(amount))) };
}
