import {
  CREDIT_INSIGHTS_BASE_URL,
  CREDIT_INSIGHTS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { RootState } from '@/core/store/rootReducer';
import { CREDIT_INSIGHTS_PATHS, type CreditScorePreference } from './endpoints';

export type OfCustomer = { ci_id: string };

export const urlOfInsights = (path: string, { ci_id }: Partial<OfCustomer> = {}) =>
  `/${CREDIT_INSIGHTS_BASE_URL}${path.replace(':creditInsightsId', () => ci_id ?? '')}`;

/** Home needs the score alone; what explains it is in `creditReportApi`. */
export const bankingCreditScoreApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditScorePreference: build.query<CreditScorePreference, OfCustomer>({
      query: (customer) => urlOfInsights(CREDIT_INSIGHTS_PATHS.SCORE, customer),
      // Without a score there may be no record. Neither null nor 0 is a low one.
      transformResponse: (reply: CreditScorePreference | null) => ({
        ...reply,
        credit_score: reply?.credit_score || undefined,
      }),
      // Home and the score's own page say that it is missing; elsewhere it is only a detail.
      extraOptions: { showErrorModal: false },
      providesTags: [CREDIT_INSIGHTS_CACHE_TAG],
    }),
  }),
});

export const { useGetCreditScorePreferenceQuery } = bankingCreditScoreApi;

const selectPreference = (ciId: string) => (state: RootState) =>
  bankingCreditScoreApi.endpoints.getCreditScorePreference.select({ ci_id: ciId })(state).data;

/** The latest score, as far as it is loaded. */
export const selectCreditScore = (ciId: string) => (state: RootState) =>
  selectPreference(ciId)(state)?.credit_score;
export const selectCreditScoreDate = (ciId: string) => (state: RootState) =>
  selectPreference(ciId)(state)?.credit_score_date;

/** The lowest and the highest score there is. */
export const SCORE_RANGE = [300, 850] as const;

type ScoreBand = 'BelowAverage' | 'Average' | 'Good' | 'Excellent';

export function scoreBand(score: number): ScoreBand {
  if (score > 780) return 'Excellent';
  if (score > 660) return 'Good';
  return score > 600 ? 'Average' : 'BelowAverage';
}
