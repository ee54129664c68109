/** What the card's bank takes as one payment, in dollars. */
export const OSN_MIN_PAYMENT_AMOUNT = 0.01;
export const OSN_MAX_PAYMENT_AMOUNT = 9999.99;

/** A payment that is made at this hour or later counts for the next day there. */
export const OSN_CUTOFF_HOURS = 18;
export const OSN_TIMEZONE = 'America/New_York';

/** Why an amount can't be paid; `balance` is what the customer owes, where that counts. Who owes nothing may pay ahead. */
export function getPaymentAmountFault(amount: number, balance?: number) {
  if (balance && balance > 0 && amount > balance) return 'above balance';
  if (amount > OSN_MAX_PAYMENT_AMOUNT) return 'above maximum';
  // Also what is no number.
  return amount >= OSN_MIN_PAYMENT_AMOUNT ? undefined : 'too little';
}
