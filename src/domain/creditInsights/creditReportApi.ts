import { CREDIT_INSIGHTS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { fillIn } from '@/core/api/fillIn';
import { bankingCreditScoreApi, type OfCustomer, urlOfInsights } from './creditScoreApi';
import {
  type CreditScoreSnapshot,
  type DetailedScoreHistory,
  CREDIT_INSIGHTS_PATHS as PATHS,
  type ScoreFactorsReply,
  type ScoreHistory,
  type ScoreIngredientRanges,
  type ScoreIngredients,
  type TradelinesReply,
} from './endpoints';

const common = {
  providesTags: [CREDIT_INSIGHTS_CACHE_TAG],
  // The screens say themselves what couldn't be read.
  extraOptions: { showErrorModal: false },
} as const;

const ofCustomer = (path: string) => ({
  query: (customer: OfCustomer) => urlOfInsights(path, customer),
  ...common,
});
/** The same for everybody. It seldom changes, but the page can't be drawn by a faulty one, and then has to read it anew. */
const ofAll = (path: string) => ({ query: () => urlOfInsights(path), ...common });

/** What a score is made of, how it went, and the credit report behind it. */
export const creditReportApi = bankingCreditScoreApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditScoreIngredientsMapping: build.query<ScoreIngredientRanges, void>(
      ofAll(PATHS.INGREDIENT_RANGES),
    ),
    getCreditScoreIngredientsNewMapping: build.query<ScoreIngredients, void>(
      ofAll(PATHS.INGREDIENTS),
    ),
    getCreditInsightsScoreHistory: build.query<ScoreHistory, OfCustomer>(
      ofCustomer(PATHS.SCORE_HISTORY),
    ),
    getUserCreditScoreSnapshot: build.query<CreditScoreSnapshot, OfCustomer>(
      ofCustomer(PATHS.SNAPSHOT),
    ),
    getDetailedCreditScoreHistory: build.query<DetailedScoreHistory, OfCustomer>({
      ...ofCustomer(PATHS.DETAILED_SCORE_HISTORY),
      // The bureau may list them in any order.
      transformResponse: ({ entries }: DetailedScoreHistory) => ({
        entries: entries.sort((one, other) => Date.parse(other.date) - Date.parse(one.date)),
      }),
    }),
    getPaymentHistoryTradeline: build.query<TradelinesReply, OfCustomer>(
      ofCustomer(PATHS.PAYMENT_HISTORY),
    ),
    getCreditUsageTradeline: build.query<TradelinesReply, OfCustomer>(
      ofCustomer(PATHS.CREDIT_USAGE),
    ),
    getAvailableCreditTradeline: build.query<TradelinesReply, OfCustomer>(
      ofCustomer(PATHS.AVAILABLE_CREDIT),
    ),
    getCreditAgeTradeline: build.query<TradelinesReply, OfCustomer>(ofCustomer(PATHS.CREDIT_AGE)),
    getCreditChecksTradeline: build.query<TradelinesReply, OfCustomer>(
      ofCustomer(PATHS.CREDIT_CHECKS),
    ),
    getCreditScoreFactors: build.query<ScoreFactorsReply, OfCustomer>({
      ...ofCustomer(PATHS.SCORE_FACTORS),
      transformResponse: fillIn<ScoreFactorsReply>({ factors: [] }),
    }),
  }),
});

export const {
  useGetCreditScoreIngredientsMappingQuery,
  useGetCreditScoreIngredientsNewMappingQuery,
  useGetCreditInsightsScoreHistoryQuery,
  useGetUserCreditScoreSnapshotQuery,
  useGetDetailedCreditScoreHistoryQuery,
  useGetPaymentHistoryTradelineQuery,
  useGetCreditUsageTradelineQuery,
  useGetAvailableCreditTradelineQuery,
  useGetCreditAgeTradelineQuery,
  useGetCreditChecksTradelineQuery,
  useGetCreditScoreFactorsQuery,
} = creditReportApi;
