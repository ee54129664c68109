import { dollarsToPennies } from '@/core/format/currency';

/** A limit and what is left of it, in dollars. */
export type BaseLimit = { amount?: number; remaining?: number };

/** Keeps of a limit what the rules read. */
export const getBaseLimit = (limit: BaseLimit | undefined): BaseLimit | undefined =>
  limit && { amount: limit.amount, remaining: limit.remaining };

// Dollars. The defaults hold while the customer's own limits aren't known.
export const MAX_TRANSFER_AMOUNT = 100_000;
export const ACH_TRANSFER_DEFAULT_LIMIT = 10_000;
/** Of a month, as the one below. */
export const DEBIT_OCT_DEFAULT_REMANING_LIMIT = 2_500;
export const DEBIT_AFT_DEFAULT_REMANING_LIMIT = 1_000;
export const DEPOSIT_CASH_DEFAULT_DAILY_LIMIT = 1_000;
export const VANTU_TO_VANTU_DEFAULT_SEND_LIMIT = 1_000;
export const VANTU_TO_VANTU_DEFAULT_REQUEST_LIMIT = 1_000;

/** Compares dollars to the cent. Nothing is above a bound that isn't known. */
export const isAbove = (amount: number, bound: number | null | undefined): boolean =>
  typeof bound === 'number' && dollarsToPennies(amount) > dollarsToPennies(bound);
