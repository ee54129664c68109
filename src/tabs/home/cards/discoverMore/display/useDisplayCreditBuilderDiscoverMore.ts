/*
 * Decides whether to offer credit builder, from the customer's enrollments and credit score, and
 * supplies the row's texts.
 */
import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import { selectCreditInsightsId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsActiveCreditBuilderUser,
  selectIsBankingActiveUser,
  selectIsCreditInsightsUser,
} from '@/core/enrollments/enrollmentSelectors';
import { CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD } from '@/core/products/creditBuilderConstants';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectCreditScore } from '@/domain/creditInsights/creditScoreApi';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

export function useDisplayCreditBuilderDiscoverMore(): DiscoverMoreDisplay {
  const hasAccount = useAppSelector(selectIsActiveCreditBuilderUser);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const hasCreditInsights = useAppSelector(selectIsCreditInsightsUser);
  // The selector factory below takes a string, so a missing id is replaced; hasCreditInsights is
  // still required before the score counts.
  const ciId = useAppSelector(selectCreditInsightsId) ?? '';
  const score = useAppSelector(selectCreditScore(ciId));
  // A score equal to the threshold qualifies, and one that isn't known yet doesn't. This matters
  // only without active banking, since an active banking customer gets the row whatever the score.
  const hasLowScore =
    hasCreditInsights && score !== undefined && score <= CB_CROSS_SELL_ELIGIBLE_SCORE_THRESHOLD;
  const { isJHookLiteUser, isLoading } = useIsJHookLiteUser();
  return {
    display: !hasAccount && (isBankingActive || hasLowScore) && !isJHookLiteUser,
    isLoading,
    primaryLabel: templateTs1('creditBuilder'),
    secondaryLabel: templateTs1('creditBuilderDiscoverMoreSubheader'),
  };
}
