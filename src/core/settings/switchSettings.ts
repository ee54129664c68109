/** Switches count as on only when they are exactly "true". */
export const switchSettings = {
  CRYPTO_ENABLED: process.env.EXPO_PUBLIC_CRYPTO_ENABLED ?? 'true',
  CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE:
    process.env.EXPO_PUBLIC_CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE ?? 'true',
  DEBIT_REWARDS_EXPERIMENT_RELEASE: '2025-03-01T00:00:00.000Z',
  /** Milliseconds. */
  UNIVERSAL_LOGIN_DELAY_LONG_PRESS: 3000,
  DISPLAY_NAME: 'Tamlo',
  /** Empty: Apple Pay is never offered. */
  APPLE_MERCHANT_ID: process.env.EXPO_PUBLIC_APPLE_MERCHANT_ID ?? '',
};
