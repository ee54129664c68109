/** The coins that the app trades. */
export const CRYPTO_SYMBOLS = ['BTC', 'ETH'] as const;

/** The least that can be typed, in dollars. */
export const MIN_OTHER_AMOUNT = 1;
