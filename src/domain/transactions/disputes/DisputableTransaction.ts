import type { TransactionListTransaction } from '../TransactionListTransaction';

export type DisputableTransaction = TransactionListTransaction & {
  /** What the card processor knows the transaction by. */
  marqetaToken: string;
};

export type DisputableTransactionsReply = {
  /** The latest first. */
  transactions: DisputableTransaction[];
  /** The number of the page that follows. */
  next?: number;
};
