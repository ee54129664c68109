import { skipToken } from '@reduxjs/toolkit/query/react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingDebitOctOutStatusQuery } from '@/domain/banking/endpoints/bankingPocketsApi';
import {
  getTransactionHoldContent,
  getTransactionHoldHeader,
} from '@/domain/transactions/rules/transactionTexts';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import { useGetVantuToVantuStatusQuery } from '@/domain/vantuToVantu/vantuToVantuApi';

/** Nothing else refreshes a status, and the customer may have answered the text message since. */
const ALWAYS_FRESH = { refetchOnMountOrArgChange: true };

/** Why a pending transaction is pending, once that is known. */
export function useGetTransactionDetailsHoldMessage({
  transaction,
}: {
  transaction: TransactionListTransaction;
}) {
  const userId = useAppSelector(selectUserId);
  const isPending = transaction.type === 'PendingTransaction';
  const vantuToVantuId = transaction.vantu_to_vantu_details?.vantu_to_vantu_id;
  const debitOctId = transaction.debit_oct_out_details?.debit_oct_out_id;
  const payment = useGetVantuToVantuStatusQuery(
    isPending && vantuToVantuId ? { userId, vantuToVantuId } : skipToken,
    ALWAYS_FRESH,
  );
  const push = useGetBankingDebitOctOutStatusQuery(
    isPending && debitOctId ? { userId, debitOctId } : skipToken,
    ALWAYS_FRESH,
  );
  if (!isPending || payment.isFetching || push.isFetching) return undefined;

  const held = {
    category: transaction.category,
    trnCode: transaction.trn_code,
    isPendingSMSVerification: [payment.data?.status, push.data?.status].includes(
      'MOVE_FUND_VERIFICATION_REQUIRED',
    ),
  };
  return {
    transactionHoldHeader: getTransactionHoldHeader(held),
    transactionHoldContent: getTransactionHoldContent(held),
  };
}
