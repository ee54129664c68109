import type { TermsReference } from '@/core/onboarding/OnboardingApplication';

/** What the credit insights service answers, below `CREDIT_INSIGHTS_BASE_URL`. */
export const CREDIT_INSIGHTS_PATHS = {
  /** From which figure on a factor earns which grade. */
  INGREDIENT_RANGES: '/v2/credit-insight-score-ingredient-mapping',
  /** What each factor is, and what a grade in it means. */
  INGREDIENTS: '/v4/credit-insight-score-ingredient-mapping',
  SCORE_HISTORY: '/v3/credit-insight-score-history/:creditInsightsId',
  SCORE: '/credit-score/:creditInsightsId',
  SNAPSHOT: '/v2/credit-score-snapshot/:creditInsightsId',
  DETAILED_SCORE_HISTORY: '/v2/detailed-credit-insight-score-history/:creditInsightsId',
  PAYMENT_HISTORY: '/payment-history-tradeline/:creditInsightsId',
  CREDIT_USAGE: '/v2/credit-usage-tradeline/:creditInsightsId',
  AVAILABLE_CREDIT: '/v2/available-credit-tradeline/:creditInsightsId',
  CREDIT_AGE: '/v2/credit-age-tradeline/:creditInsightsId',
  CREDIT_CHECKS: '/credit-checks-tradeline/:creditInsightsId',
  SCORE_FACTORS: '/credit-score-factors/:creditInsightsId',
} as const;

export const ENROLL_CREDIT_INSIGHT = 'ENROLL_CREDIT_INSIGHT';

export type CreditScorePreference = {
  /** Absent until the bureau has reported one. */
  credit_score?: number;
  credit_score_date?: string;
};

/** What a score is made of, as links name it too. */
export type ScoreFactorSlug =
  'payment-history' | 'credit-usage' | 'credit-age' | 'credit-checks' | 'available-credit';

export type ScoreGrade = 'below_average' | 'average' | 'good' | 'excellent';

export type CreditScoreSnapshot = CreditScorePreference & {
  /** Without those that the customer's report says nothing of. */
  factors: Partial<Record<ScoreFactorSlug, FactorStanding>>;
};

export type FactorStanding = {
  grade: ScoreGrade;
  /** As it is shown: "98%", "4 yrs 2 mos". */
  figure: string;
  /** Place on the factor's scale, from 0 to 1. */
  gauge_percentage: number;
};

/** The weightiest first. */
export type ScoreIngredients = {
  ingredients: {
    factor: ScoreFactorSlug;
    /** What a customer with this grade should know. */
    summaries: Record<ScoreGrade, string>;
    /** What the factor is, for those whose report says nothing of it. */
    description: string;
  }[];
};

export type GradeRanges = Record<ScoreGrade, string>;
export type ScoreIngredientRanges = { ranges: Partial<Record<ScoreFactorSlug, GradeRanges>> };

/** The earliest first. */
export type ScoreHistory = {
  scores: {
    date: string;
    /** Nothing where the bureau had no score that time. */
    credit_score: number | null;
  }[];
};

/** The latest first. */
export type DetailedScoreHistory = {
  entries: {
    date: string;
    credit_score: number;
    /** Points since the score before; absent for the first. */
    change?: number;
    /** What moved it most. */
    reason?: string;
  }[];
};

/** A line of the customer's credit report: an account, or someone who looked at the report. */
export type Tradeline = {
  /** The lender. */
  creditor_name?: string;
  /** The kind of account, for its icon. */
  account_symbol?: string;
  account_type?: string;
  /** Of a credit check, as it is shown. */
  inquiry_date?: string;
  last_reported_by_lender?: string;
  credit_age?: string;
  /** Place on the scale of the credit age, from 0 to 1. */
  gauge_percentage?: number;
  is_closed?: boolean;
  /** Wasn't on the report before. */
  is_new?: boolean;
  payments_on_time?: number;
  payments_late?: number;
  /** Dollars. */
  balance?: number;
  credit_limit?: number;
};

export type TradelinesReply = { tradelines: Tradeline[] };

/** What holds the score back, the weightiest first. */
export type ScoreFactorsReply = { factors: { factor: ScoreFactorSlug; reason: string }[] };

export type EnrollCreditInsightsBody = { accepted_tcs: TermsReference[] };

/** The application of those whose identity isn't known yet, below `CREDIT_SCORE_APPLICATION_BASE_URL`. */
export const CREDIT_SCORE_APPLICATION_PATHS = {
  START: '',
  APPLICATION: '/:applicationId',
  SUBMIT: '/:applicationId/submit',
} as const;

export type CreditScoreApplication = {
  application_id: string;
  /** Nothing but "APPROVED" gives the customer a score. */
  state: 'APPROVED' | 'DECLINED' | (string & {});
  /** To be accepted before it is submitted. */
  required_tcs: TermsReference[];
};

export type CreditScoreApplicationReply = { application: CreditScoreApplication };

export type StartCreditScoreApplicationBody = {
  attribution: Partial<Record<string, string>>;
  is_cross_sell?: boolean;
  /** What the workplace programme handed over. */
  crewline_data?: string;
};

export type SubmitCreditScoreApplicationBody = { accepted_tcs: TermsReference[] };
