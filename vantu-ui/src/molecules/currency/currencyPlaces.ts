/** How many digits a typed amount has at most before and after the point. */
export const CURRENCY_DEFAULT_WHOLE_PLACES = 6;
export const CURRENCY_DEFAULT_DECIMAL_PLACES = 2;
