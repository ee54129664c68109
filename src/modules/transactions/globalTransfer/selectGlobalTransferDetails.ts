import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import './strings';

/** A debit is the transfer itself, and a credit its refund. */
export function selectGlobalTransferDetails(transaction?: BankingTransactionDetails) {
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

export type GlobalTransferDetailsSelection = ReturnType<typeof selectGlobalTransferDetails>;
