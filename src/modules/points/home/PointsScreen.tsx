/*
 * Loads the ledger summary and, through usePointsLedger, the entries, then lays out balance,
 * activity and redemption in one scrolling screen. The balance from the summary goes into the
 * ledger hook, which fetches the entries again when that number changes, so refetching the summary
 * alone can bring the list up to date. Pulling down asks for both, while nearing the end of the
 * scroll asks for the next page of entries.
 */
import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useScrollLayoutOnEndReached } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { PointsUnavailableBulletin } from '@/components/points/PointsUnavailableBulletin';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useRefetchOrDelay } from '@/core/hooks/useRefetchOrDelay';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useLeadOn } from '@/core/navigation/useLeadOn';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetPointsLedgerSummaryQuery } from '@/domain/points/pointsApi';
import { PointsFeaturedShowcaseSection } from '../featured/PointsFeaturedShowcaseSection';
import { PointsRedemptionTaskCard } from '../redeem/PointsRedemptionTaskCard';
import type { PointsNavigation, PointsRoutes } from '../routes';
import { PointsBalanceTileCard } from './PointsBalanceTileCard';
import { PointsTransactionsActivity } from './PointsTransactionsActivity';
import { usePointsLedger } from './usePointsLedger';

interface PointsScreenProps {
  navigation: PointsNavigation;
  route: RouteProp<PointsRoutes, 'PointsScreen'>;
}

/** The home of the points: how many there are, how they came and went, and the way to redeem them. */
export function PointsScreen({ navigation, route }: PointsScreenProps) {
  const userId = useAppSelector(selectUserId);
  const summary = useGetPointsLedgerSummaryQuery({ userId }, { refetchOnMountOrArgChange: true });
  // The balance is undefined until the summary has arrived. Going from undefined to 120 fetches
  // nothing again, as that is only the starting point, but going from 120 to 90 does.
  const ledger = usePointsLedger(summary.data?.available_balance);
  // Points come and go in other tabs and on other devices, too.
  useAppStateChange({ onForeground: () => void summary.refetch() });
  const [isRefreshing, setIsRefreshing] = useState(false);
  // The spinner stays until the slower of the two requests has answered.
  const refresh = useRefetchOrDelay(async () => {
    setIsRefreshing(true);
    await Promise.all([summary.refetch(), ledger.refetch()]);
    setIsRefreshing(false);
  });
  // fetchNextPage is undefined while a fetch runs or no further page exists, and the optional call
  // then does nothing.
  const scrollHandler = useScrollLayoutOnEndReached({
    onEndReached: () => void ledger.fetchNextPage?.(),
    bottomPadding: 'm',
    throttle: 2 * ONE_SEC_IN_MS,
  });
  useScreenFocusTimer(route.name);

  const { showFTUXInterstitial } = route.params ?? {};
  useLeadOn(showFTUXInterstitial === true, () =>
    navigation.navigate('PointsFTUXInterstitial', { isModal: true }),
  );

  // The 0 only fills the gap while there is no summary; isLoading or isUnavailable goes along to
  // tell the tile so.
  const { available_balance = 0, lifetime_earned_balance } = summary.data ?? {};
  // An error with an earlier summary still in hand doesn't count, so the last known balance stays
  // on show.
  const isUnavailable = summary.isError && !summary.data;
  const isLoading = isRefreshing || (!summary.data && !isUnavailable);
  return (
    <ScrollLayout
      enableRefresh
      refreshing={isRefreshing}
      onRefresh={refresh}
      scrollHandler={scrollHandler}
      product="Points"
      testID="points-screen"
    >
      {isUnavailable ? <PointsUnavailableBulletin /> : null}
      <PointsBalanceTileCard
        isLoading={isLoading}
        isUnavailable={isUnavailable}
        points={available_balance}
        lifeTimeEarnings={lifetime_earned_balance}
      />
      <PointsFeaturedShowcaseSection />
      {isUnavailable && ledger.hasFailed ? null : (
        <PointsTransactionsActivity ledger={ledger} isLoading={isLoading} />
      )}
      <PointsRedemptionTaskCard />
    </ScrollLayout>
  );
}
