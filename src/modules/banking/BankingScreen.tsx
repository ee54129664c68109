import type { RouteProp } from '@react-navigation/native';
import { useRef } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { HEADER_HEIGHT } from 'vantu-ui/organisms/header/headerHeight';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useLoadEvent } from '@/core/analytics/useLoadEvent';
import { selectUserRestrictedToSpendTab } from '@/core/bankingUser/bankingFeatureSelectors';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { LayoutTabBarPaddingBox } from '@/core/layout/LayoutTabBarPaddingBox';
import { SegmentedControlScrollLayout } from '@/core/layout/SegmentedControlScrollLayout';
import { useLayoutTabBarPadding } from '@/core/layout/useLayoutTabBarPadding';
import { useAppSelector } from '@/core/store/hooks';
import { AccountPage } from './AccountPage';
import { BANKING_TABS } from './bankingTabs';
import { Spend } from './checking/Spend';
import type { BankingRoutes } from './routes';
import { Save } from './savings/Save';
import { useRefreshBankingScreenQueries } from './useRefreshBankingScreenQueries';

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
