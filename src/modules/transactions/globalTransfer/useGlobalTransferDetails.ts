import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingTransactionsTrnIdSeqNbrQuery } from '@/domain/banking/bankingApi';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import type { TransactionDetailsParams } from '../routes';
import './strings';

export type GlobalTransferDetailsSelection = ReturnType<typeof selectGlobalTransferDetails>;

export function useGlobalTransferDetails({
  trnId,
  sequenceNumber,
  type,
}: TransactionDetailsParams) {
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingTransactionsTrnIdSeqNbrQuery(
    { transactionId: trnId, sequenceNumber, userId, type },
    // The transfer may have moved on since.
    { refetchOnMountOrArgChange: true },
  );
  return { ...selectGlobalTransferDetails(query.currentData), query };
}

/** A debit is the transfer itself, and a credit its refund. */
function selectGlobalTransferDetails(transaction?: BankingTransactionDetails) {
  const isRefund = !transaction?.is_debit;
  const points = transaction?.points?.[0];
  return {
    transaction,
    isRefund,
    isCancelable: transaction?.is_cancelable,
    originatingTransaction: transaction?.originating_transaction,
    globalTransferDetails: isRefund ? undefined : transaction?.global_transfer_details,
    globalTransferRefundDetails:
      transaction && isRefund
        ? { transactionDate: transaction.date, description: transaction.description }
        : undefined,
    tamloPoints: points && {
      payout: points.payout,
      displayName: points.metadata?.display_name ?? templateTs1('tamloWalletDefaultCampaignName'),
    },
  };
}
