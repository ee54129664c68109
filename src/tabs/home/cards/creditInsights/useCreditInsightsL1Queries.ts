import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import { selectIsCreditInsightsUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetCreditScorePreferenceQuery } from '@/domain/creditInsights/creditScoreApi';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';

export function useCreditInsightsL1Queries({ skip = false }: L1Options = {}): L1Status {
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  const isUser = useAppSelector(selectIsCreditInsightsUser);
  return combineL1Queries([
    useGetCreditScorePreferenceQuery(
      { ci_id: ciId },
      { ...L1_QUERY, skip: skip || !ciId || !isUser },
    ),
  ]);
}
