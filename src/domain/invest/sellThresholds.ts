/** Dollars. A holding that is worth no more is always sold as a whole. */
export const AUTO_SELL_ALL_THRESHOLD = 2;

/** Dollars. What is left of a holding must be worth that much, or all of it is sold. */
export const NOTIONAL_SELL_THRESHOLD = 1;

/** Dollars. The least that can be bought or sold, but for all of a holding. */
export const LEAST_ORDER = 1;
