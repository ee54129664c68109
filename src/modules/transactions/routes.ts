import type { TransactionType } from './types/TransactionListTransaction';

/** What account activity opens over the tabs. */
export type TransactionsRoutes = {
  PocketTransactions: { pocketId: string };
  TransactionDetails: { trnId: string; sequenceNumber: number; type: TransactionType };
  RdcPendingTransactionDetails: { receiptNumber: string };
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends TransactionsRoutes {}
  }
}
