/*
 * Offers credit monitoring to customers who don't have it yet.
 */
import { useIsJHookLiteUser } from '@/core/bankingUser/useIsJHookLiteUser';
import {
  selectIsCreditInsightsUser,
  selectIsWalletOnlyUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

/**
 * Being a lite user or holding nothing but a wallet hides the row. Only the lite check can report
 * loading, since the other two facts are read straight from the store.
 */
export function useDisplayCreditScoreDiscoverMore(): DiscoverMoreDisplay {
  const hasScore = useAppSelector(selectIsCreditInsightsUser);
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const { isJHookLiteUser, isLoading } = useIsJHookLiteUser();
  return {
    display: !hasScore && !isJHookLiteUser && !isWalletOnly,
    isLoading,
    primaryLabel: templateTs1('discoverMoreCreditInsights'),
    secondaryLabel: templateTs1('discoverMoreCreditInsightsSubheader'),
  };
}
