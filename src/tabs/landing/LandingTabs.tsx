/*
 * Builds the bottom tab navigator out of the tabs that the customer's permissions allow. The
 * permissions become a list of names, and that list filters a fixed table of stacks, decides which
 * lazy stacks are fetched ahead and picks the tab to start on.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useLayoutEffect } from 'react';
import { enableScreens } from 'react-native-screens';
import { PageBoundary } from '@/core/boundary/PageBoundary';
import { freshParams } from '@/core/navigation/freshParams';
import { setStackScreens } from '@/core/navigation/hasRoute';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useFetchInPauses } from '@/core/navigation/useFetchInPauses';
import { useIsBalanceAwaited } from '@/domain/home/useIsBalanceAwaited';
import { HomeStack } from '@/tabs/home/HomeStack';
import { CustomTabBar } from './CustomTabBar';
import type { LandingTabRoutes } from './routes';
import { chooseTabs, useTabPermissions } from './useTabPermissions';

// Browsers would leave the controls of tabs that aren't open within the keyboard's reach.
enableScreens();

const LANDING_TABS_ID = 'landingtabs';

const Tabs = createBottomTabNavigator<LandingTabRoutes, typeof LANDING_TABS_ID>();

/**
 * The lazy stacks are made once, at module level: a component created during a render would be a
 * new type each time, and React would mount its stack afresh.
 */
const ProfileStack = lazyScreen(() => import('@/tabs/profile/tab/ProfileStack'), 'ProfileStack');

const VantuUpsStack = lazyScreen(() => import('@/tabs/discover/VantuUpsStack'), 'VantuUpsStack');

const WalletTabStack = lazyScreen(() => import('@/tabs/wallet/WalletTabStack'), 'WalletTabStack');

/** What each tab holds, in their order. */
const STACKS = [
  { name: 'HomeTab', component: HomeStack },
  { name: 'VantuUpsTab', component: VantuUpsStack },
  { name: 'WalletTab', component: WalletTabStack },
  { name: 'ProfileTab', component: ProfileStack },
] as const;

export function LandingTabs() {
  const permissions = useTabPermissions();
  const allowed = chooseTabs(permissions);
  // The order in the bar comes from STACKS, not from the list of allowed names.
  const tabs = STACKS.filter(({ name }) => allowed.includes(name));
  // Nothing leads to a tab that this customer lacks.
  useLayoutEffect(() =>
    setStackScreens(
      'Landing',
      tabs.map(({ name }) => name),
    ),
  );
  // HomeStack is missing here because it is imported directly and needs no fetch of its own.
  useFetchInPauses(useIsBalanceAwaited(), [
    ...(allowed.includes('WalletTab') ? [WalletTabStack] : []),
    ...(allowed.includes('VantuUpsTab') ? [VantuUpsStack] : []),
    ProfileStack,
  ]);
  // HomeTab comes before WalletTab in the allowed names, so it wins when both are there. With
  // neither, the initial name is undefined and the navigator starts on its first screen.
  return (
    <Tabs.Navigator
      id={LANDING_TABS_ID}
      UNSTABLE_router={freshParams}
      // Without a home, the wallet is what the customer came for.
      initialRouteName={allowed.find((name) => name === 'HomeTab' || name === 'WalletTab')}
      screenOptions={{ headerShown: false }}
      screenLayout={PageBoundary}
      tabBar={permissions.showNoTabs ? () => null : (bar) => <CustomTabBar {...bar} />}
    >
      {tabs.map((tab) => (
        <Tabs.Screen key={tab.name} {...tab} />
      ))}
    </Tabs.Navigator>
  );
}
