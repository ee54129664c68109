import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import {
  isACH,
  isDebitOctPendingTransaction,
  isVantuToVantuExternalSend,
  isVantuToVantuPendingTransaction,
} from '@/domain/transactions/transactionKinds';

/** The back end must allow it, and it must be a transfer that the customer started. */
export function isTransactionCancelable(transaction?: BankingTransactionDetails): boolean {
  if (!transaction?.is_cancelable) return false;
  const { trn_code, type } = transaction;
  return (
    isACH(trn_code) ||
    isVantuToVantuExternalSend(trn_code) ||
    isVantuToVantuPendingTransaction(trn_code, type) ||
    isDebitOctPendingTransaction(trn_code, type)
  );
}
