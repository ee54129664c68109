import { skipToken } from '@reduxjs/toolkit/query/react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetBankingRdcCheckStatusQuery,
  useGetBankingTransactionsTrnIdSeqNbrQuery,
} from '@/domain/banking/bankingApi';
import { isRDCTransferType } from '@/domain/transactions/transactionKinds';
import type { TransactionDetailsParams } from '../routes';

/** One transaction and, for a check deposited by photo, its deposit. */
export function useTransactionDetails({ trnId, sequenceNumber, type }: TransactionDetailsParams) {
  const userId = useAppSelector(selectUserId);
  const details = useGetBankingTransactionsTrnIdSeqNbrQuery({
    transactionId: trnId,
    sequenceNumber,
    userId,
    type,
  });
  const transaction = details.currentData;
  const receiptNumber = isRDCTransferType(transaction?.trn_code) && transaction?.receipt_number;
  const deposit = useGetBankingRdcCheckStatusQuery(
    receiptNumber ? { userId, receiptNumber } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  // The amount on top depends on how much of the check is free.
  const awaitsDeposit = deposit.isFetching && !deposit.currentData;
  return {
    transaction: awaitsDeposit ? undefined : transaction,
    rdc: deposit.currentData,
    hasFailed: !transaction && details.isError && !details.isFetching,
    refetch: details.refetch,
  };
}
