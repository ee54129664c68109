import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingTransactionsTrnIdSeqNbrQuery } from '@/domain/banking/endpoints/bankingApi';
import type { TransactionDetailsParams } from '../routes';
import { selectGlobalTransferDetails } from './selectGlobalTransferDetails';

export function useGlobalTransferDetails({
  trnId,
  sequenceNumber,
  type,
}: TransactionDetailsParams) {
  const userId = useAppSelector(selectUserId);
  const { currentData, isFetching, refetch } = useGetBankingTransactionsTrnIdSeqNbrQuery({
    transactionId: trnId,
    sequenceNumber,
    userId,
    type,
  });
  return { ...selectGlobalTransferDetails(currentData), isFetching, refetch };
}
