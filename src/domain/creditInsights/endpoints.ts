/** Below `CREDIT_INSIGHTS_BASE_URL`, followed by the customer's credit insights id. */
export const CREDIT_SCORE_PATH = '/credit-score/';

export type CreditScorePreference = {
  /** Absent until the bureau has reported one. */
  credit_score?: number;
  credit_score_date?: string;
};
