import { together } from '@/core/api/reading';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  useGetAvailableCreditTradelineQuery,
  useGetCreditAgeTradelineQuery,
  useGetCreditChecksTradelineQuery,
  useGetCreditScoreIngredientsMappingQuery,
  useGetCreditScoreIngredientsNewMappingQuery,
  useGetCreditUsageTradelineQuery,
  useGetPaymentHistoryTradelineQuery,
  useGetUserCreditScoreSnapshotQuery,
} from '@/domain/creditInsights/creditReportApi';
import { useGetCreditScorePreferenceQuery } from '@/domain/creditInsights/creditScoreApi';
import type { ScoreFactorSlug } from '@/domain/creditInsights/endpoints';
import { getScoreFactorRouteName } from '@/domain/creditInsights/scoreFactorRoutes';
import { getScoreFactorItems, type ScoreFactorItem } from '@/domain/creditInsights/scoreFactors';

/** How a factor stands, which links don't bring with them, and which figures earn which grade. */
export function useScoreFactor(factor: ScoreFactorSlug, given?: ScoreFactorItem) {
  const customer = { ci_id: useAppSelector(selectCreditInsightsId) ?? '' };
  const options = { skip: !customer.ci_id };
  const snapshot = useGetUserCreditScoreSnapshotQuery(customer, options);
  const ingredients = useGetCreditScoreIngredientsNewMappingQuery();
  const { data: mapping } = useGetCreditScoreIngredientsMappingQuery();
  // The page ends with the day of the score.
  useGetCreditScorePreferenceQuery(customer, options);
  const name = getScoreFactorRouteName(factor);
  const loaded = getScoreFactorItems(snapshot.data, ingredients.data).find(
    ({ key }) => key === name,
  );
  const item = loaded ?? given;
  const query = together(snapshot, ingredients);
  return {
    ...query,
    // All may have been read without a word of this factor.
    currentData: item || query.currentData ? { item, ranges: mapping?.ranges[factor] } : undefined,
  };
}

const QUERIES = {
  'payment-history': useGetPaymentHistoryTradelineQuery,
  'credit-usage': useGetCreditUsageTradelineQuery,
  'credit-age': useGetCreditAgeTradelineQuery,
  'credit-checks': useGetCreditChecksTradelineQuery,
  'available-credit': useGetAvailableCreditTradelineQuery,
};

/** The lines of the report behind a factor, which stays the same on a screen. */
export function useTradelines(factor: ScoreFactorSlug) {
  const ci_id = useAppSelector(selectCreditInsightsId) ?? '';
  const useQuery = QUERIES[factor];
  return useQuery({ ci_id }, { skip: !ci_id });
}
