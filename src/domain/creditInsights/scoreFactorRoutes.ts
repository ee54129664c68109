import type { ScoreFactorSlug } from './endpoints';

const SCREENS = {
  'payment-history': 'CreditScorePaymentHistory',
  'credit-usage': 'CreditScoreCreditUsage',
  'credit-age': 'CreditScoreCreditAge',
  'credit-checks': 'CreditScoreCreditChecks',
  'available-credit': 'CreditScoreAvailableCredit',
} as const satisfies Record<ScoreFactorSlug, string>;

export type ScoreFactorRouteName = (typeof SCREENS)[ScoreFactorSlug];

const isFactor = (slug: string): slug is ScoreFactorSlug => Object.hasOwn(SCREENS, slug);

/** Links bring whatever was typed, and lead to the factor that weighs most where it names none. */
export const getScoreFactorRouteName = (slug: string): ScoreFactorRouteName =>
  SCREENS[isFactor(slug) ? slug : 'payment-history'];
