/** A limit and what is left of it, in dollars. */
export type BaseLimit = { amount: number; remaining: number };
