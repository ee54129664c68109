import type { CombinedTransactionsReply, PocketSearchParams } from './combinedTransactions';

/** Names that a pocket's activity has, which a search suggests. */
export type PocketSearchMetaData = { transaction_names: string[]; merchant_names: string[] };

/** A search over all pockets. */
export type SearchableTransactionsArgs = PocketSearchParams & {
  userId: string;
  limit?: number;
  page?: number;
};
export type SearchableTransactionsReply = CombinedTransactionsReply;

/** Lifetime dollars of one kind of reward. */
export type LifetimeValues = { categories: { category: string; rewardsTotal: number }[] };

export type ValueShowcaseTransactionsArgs = {
  userId: string;
  /** A category of the lifetime values; all without one. */
  category?: string;
  limit?: number;
  page?: number;
};
