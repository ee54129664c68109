import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';

/** Remembers who has seen how the checking account compares, which the wallet shows once. */
export const comparisonSeenKey = (userId: string) => `${userId}:SEEN_WALLET_DDA_COMPARISON`;

/** Whoever has applied, and perhaps was refused, isn't to be won over any more. */
export const withholdComparison = (userId: string) =>
  void setItemInAsyncStorage(comparisonSeenKey(userId), BOOLEAN_ASYNC_STORAGE_TRUE);
