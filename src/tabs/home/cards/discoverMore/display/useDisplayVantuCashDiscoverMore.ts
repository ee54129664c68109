/*
 * Decides whether to offer checking to customers who hold another product but have no active
 * banking, and supplies the row's texts. Enrollments come from the store, and the points balance
 * from its own query.
 */
import {
  selectIsBankingActiveUser,
  selectIsCreditCardUser,
  selectIsCreditInsightsUser,
  selectIsLoansUser,
  selectIsPayLaterUser,
  selectIsWalletOnlyUser,
  selectIsWalletUser,
} from '@/core/enrollments/enrollmentSelectors';
import { selectShowBankingCrossSell } from '@/core/profile/profileFeatureSelectors';
import { useGetProfileFeatureFlagsQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePointsSummary } from '@/domain/points/usePointsSummary';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

/**
 * Stops at the first selector that matches. A wallet counts as a product, which is how wallet-only
 * customers get as far as the points check in the hook.
 */
const selectHoldsAnotherProduct = (state: RootState) =>
  [
    selectIsLoansUser,
    selectIsWalletUser,
    selectIsCreditInsightsUser,
    selectIsPayLaterUser,
    selectIsCreditCardUser,
  ].some((select) => select(state));

/**
 * With points still loading, the balance is taken as 0 and a wallet-only customer may briefly get
 * display true, so isLoading has to be heeded too. The profile query is there for its loading
 * state only.
 */
export function useDisplayVantuCashDiscoverMore(): DiscoverMoreDisplay {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const mayBeOffered = useAppSelector(selectShowBankingCrossSell);
  const holdsAnotherProduct = useAppSelector(selectHoldsAnotherProduct);
  const isWalletOnly = useAppSelector(selectIsWalletOnlyUser);
  const profileFlags = useGetProfileFeatureFlagsQuery({ userId }, { skip: !userId });
  const points = usePointsSummary();
  // Someone who only collects points has a checking offer beside them already.
  const hasPointsOffer = isWalletOnly && (points.data?.available_balance ?? 0) > 0;
  return {
    display: !isBankingActive && mayBeOffered === true && holdsAnotherProduct && !hasPointsOffer,
    isLoading: profileFlags.isLoading || points.isLoading,
    primaryLabel: templateTs1('discoverMoreBanking'),
    secondaryLabel: templateTs1('discoverMoreBankingSubheader'),
  };
}
