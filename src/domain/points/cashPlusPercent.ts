/** Percent of purchases that the plus tier pays back. */
export const CASH_PLUS_PERCENT = 3;
