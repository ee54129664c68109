import type { TransactionType } from '@/domain/transactions/endpoints';

export type TransactionDetailsParams = {
  trnId: string;
  sequenceNumber: number;
  type: TransactionType;
  /** Whose activity leads there, where it is that of one pocket. */
  pocketId?: string;
};

export type DisputedPurchase = { transactionId: string; pocketId?: string };

/** What account activity opens over the tabs. */
export type TransactionsRoutes = {
  PocketTransactions: { pocketId: string };
  TransactionDetails: TransactionDetailsParams;
  /** The details of a related transaction, over those that led to it. */
  TransactionDetailsModal: TransactionDetailsParams;
  GlobalTransferTransactionDetails: TransactionDetailsParams;
  /** Of the account that is open, unless it says another. */
  CreditBuilderTransactionDetails: TransactionDetailsParams;
  TransactionDetailsAboutFeeDetails: { trnCode: string };
  /** Begins with the purchase that the customer comes from. */
  TransactionDisputeForm: { purchase: DisputedPurchase };
  RdcPendingTransactionDetails: { receiptNumber: string };
};
