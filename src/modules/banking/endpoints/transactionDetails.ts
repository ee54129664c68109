import type { TransactionListTransaction } from '@/modules/transactions/types/TransactionListTransaction';

type PaymentCard = { issuer?: string; network_name?: string; last4?: string };

/** One transaction with all that is known of it. */
export type BankingTransactionDetails = TransactionListTransaction & {
  /** The kind of transaction, such as "POCKET_TRANSFER". */
  source_type?: string;
  pocket_name?: string;
  transaction_owner?: { first_name?: string };
  trace_id?: string;
  wallet_device_details?: PaymentCard;
  debit_aft_source_details?: PaymentCard;
};

export type TransactionDetailsArgs = {
  transactionId: string;
  sequenceNumber: string | number;
  userId: string;
  type?: string;
};
