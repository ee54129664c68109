/** What the pay-later service answers of a customer who may apply, below `POS_LOAN_BASE_URL`. */
export const POS_LOAN_ONBOARDING_PATHS = {
  /** Takes `user_id`. */
  FEATURES: '/features',
} as const;

/** By the feature's name. */
export type PosLoanFeatures = Record<string, 'AVAILABLE' | 'UNAVAILABLE'>;
