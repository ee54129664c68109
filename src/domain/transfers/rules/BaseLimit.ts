/** A limit and what is left of it, in dollars. */
export type BaseLimit = { amount?: number; remaining?: number };

/** Keeps of a limit what the rules read. */
export const getBaseLimit = (limit: BaseLimit | undefined): BaseLimit | undefined =>
  limit && { amount: limit.amount, remaining: limit.remaining };
