import type { RouteProp } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/NavigationHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LayoutTabBarPaddingBox, useLayoutTabBarPadding } from '@/components/tabBar';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectUserRestrictedToSpendTab } from '@/domain/bankingUser/bankingFeatureSelectors';
import { AccountPage } from './AccountPage';
import { Spend } from './checking/Spend';
import type { BankingRoutes } from './routes';
import { Save } from './savings/Save';
import { useRefreshBankingScreenQueries } from './useRefreshBankingScreenQueries';
import './strings';

const BANKING_TABS = [
  { id: 'checking', label: templateTs1('checking') },
  { id: 'savings', label: templateTs1('savings') },
] as const;

type BankingScreenProps = { route: RouteProp<BankingRoutes, 'Banking'> };

/** The checking account and its savings. */
export function BankingScreen({ route }: BankingScreenProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const isRestricted = useAppSelector(selectUserRestrictedToSpendTab);
  const bottomPadding = useLayoutTabBarPadding();
  const { isLoading, trigger } = useRefreshBankingScreenQueries();

  const tabs = isRestricted ? BANKING_TABS.slice(0, 1) : BANKING_TABS;
  const labels = tabs.map(({ label }) => label);
  const initialIndex = Math.max(
    tabs.findIndex(({ id }) => id === route.params?.initPage),
    0,
  );
  useScreenFocusTimer(route.name);
  useLoadEvent('Banking', {
    status: 'loaded',
    properties: { AllTabs: labels, InitialTab: labels[initialIndex] },
  });

  const layout = {
    headerHeight: HEADER_HEIGHT,
    enableRefresh: true,
    refreshing: isLoading,
    onRefresh: trigger,
    testID: 'banking-screen',
  };
  const checking = (
    <AccountPage>
      <Spend />
    </AccountPage>
  );
  if (isRestricted) {
    return (
      <ScrollLayout {...layout} withoutGutter>
        {checking}
        <LayoutTabBarPaddingBox />
      </ScrollLayout>
    );
  }
  return (
    <SegmentedControlScrollLayout
      {...layout}
      options={labels}
      initialIndex={initialIndex}
      analytics={['Banking']}
      screenBottomPadding={bottomPadding}
      scrollViewRef={scrollView}
    >
      {checking}
      <AccountPage>
        <Save scrollViewRef={scrollView} />
      </AccountPage>
    </SegmentedControlScrollLayout>
  );
}
