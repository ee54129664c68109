import { BANKING_TRANSACTION_FETCH_LIMIT } from '@/core/api/constants/generalConstants';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetCreditBuilderPocketsPocketIdTransactionsQuery } from './creditBuilderPocketsApi';
import type { CreditBuilderPocket } from './endpoints';

/**
 * The dollars saved in an account. Once they have gone back to the customer it is empty, and only what was
 * booked tells how much that was, and when.
 */
export function useCreditBuilderSavings(pocket?: CreditBuilderPocket) {
  const userId = useAppSelector(selectUserId);
  const isSent = pocket?.credit_builder_loan_terms?.payout_status === 'COMPLETED';
  const { data } = useGetCreditBuilderPocketsPocketIdTransactionsQuery(
    { pocketId: pocket?.pocket_id ?? '', userId, limit: BANKING_TRANSACTION_FETCH_LIMIT },
    { skip: !isSent, refetchOnMountOrArgChange: true },
  );
  const payout = data?.find((row) => row.loan_transaction_type === 'PAYOUT');
  return isSent
    ? { isSent, amount: payout?.amount, sentAt: payout?.date }
    : { isSent, amount: pocket?.balance };
}
