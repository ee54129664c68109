/** What the card's bank takes as one payment, in dollars. */
export const OSN_MIN_PAYMENT_AMOUNT = 0.01;
export const OSN_MAX_PAYMENT_AMOUNT = 9999.99;
