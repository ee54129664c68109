/*
 * Lays out the bar at the foot of the main tabs: one or two runs of tabs, the cash-control button
 * between or after them, and a strip underneath that covers the safe inset. The navigator's state
 * and navigation go on to the runs of tabs, which work out focus and presses themselves. A news
 * component rendered inside the bar reports back through a setter, and that state becomes the
 * Discover badge once the session has loaded. The navigator's state also yields the screen name
 * that the cash-control button receives.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { NavigationState, PartialState } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { LEAST_WIDTH } from 'vantu-ui/hooks/useIsEnlarged';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { useToastFloor } from 'vantu-ui/organisms/toast/toastFloor';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { TAB_BAR_HEIGHT, useLayoutTabBarPadding } from '@/components/tabBar';
import { Extras } from '@/core/boundary/Boundary';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { useFetchInPauses } from '@/core/navigation/useFetchInPauses';
import { SessionManagerContext } from '@/core/signIn/SessionManager';
import { useAppSelector } from '@/core/store/hooks';
import { selectPollAvailable } from '@/core/store/slices/appSelectors';
import { useCanUserViewCashControl } from '@/domain/cashControl/useCanUserViewCashControl';
import { useIsBalanceAwaited } from '@/domain/home/useIsBalanceAwaited';
import { CashControlSection } from './CashControlSection';
import { TabGroup, TabSection } from './TabSection';
import './strings';

/**
 * At exactly 480 the button's section still has its fixed width; above that it flexes, and four
 * tabs and the button then get a fifth of the bar each.
 */
const LARGEST_NARROW_WIDTH = 480;
/** With fewer tabs the cash-control button stands at the end of the bar. */
const TABS_AROUND_CASH_CONTROL = 4;

const DiscoverNews = lazyScreen(
  () => import('@/tabs/discover/DiscoverNews'),
  'DiscoverNews',
  () => null,
);

/** The main tabs, over the lower edge of their screens. */
export function CustomTabBar({ state, navigation }: BottomTabBarProps) {
  // A window narrower than LEAST_WIDTH gets a bar laid out at LEAST_WIDTH and then scaled by width
  // / barWidth, so it fits the window again. Scaling from the bottom keeps it resting on the strip
  // below, which has the window's own width.
  const { width } = useThemedWindowDimensions();
  // Tabs have no room to grow further with an enlarged page.
  const barWidth = Math.max(width, LEAST_WIDTH);
  const { bottom } = useSafeInsets();
  const { spacing } = useDesignTheme();
  const hasCashControl = useCanUserViewCashControl();
  const { isNewContent, setHasNews } = useVantuUpsCarousels();
  const { routes } = state;
  const hasDiscover = routes.some(({ name }) => name === 'VantuUpsTab');
  useToastFloor(useLayoutTabBarPadding());
  // The hook has to run on every render, so a customer without Discover gets an empty list instead
  // of a skipped call. Its result also holds back the rendering of DiscoverNews below.
  const isNewsCodeThere = useFetchInPauses(
    useIsBalanceAwaited(),
    hasDiscover ? [DiscoverNews] : [],
  );
  // Four routes give 4 / 2 = 2: two tabs, the button, two tabs. Three routes give 3, so the first
  // section takes them all, the button follows, and the second section isn't rendered.
  const middle = routes.length === TABS_AROUND_CASH_CONTROL ? routes.length / 2 : routes.length;
  // Both sections get the whole state, not their share of it; startingIndex lets them find the
  // open tab in it.
  const section = { state, navigation, badgesShown: { VantuUpsTab: isNewContent } };
  return (
    <Box
      pointerEvents="box-none"
      justifyContent="flex-end"
      alignItems="center"
      // The room around an icon may be wider than its place, and a page would scroll sideways to the last one's.
      style={[StyleSheet.absoluteFill, styles.cut]}
    >
      <Box
        flexDirection="row"
        width={barWidth}
        height={TAB_BAR_HEIGHT}
        zIndex={1}
        style={
          barWidth > width && {
            transform: [{ scale: width / barWidth }],
            transformOrigin: 'bottom',
          }
        }
      >
        <TabSection {...section} tabs={routes.slice(0, middle)} startingIndex={0} />
        {hasCashControl ? (
          <Extras>
            <CashControlSection
              screen={getScreenForCashControl(state)}
              wideScreen={width > LARGEST_NARROW_WIDTH}
            />
          </Extras>
        ) : null}
        {middle < routes.length ? (
          <TabSection {...section} tabs={routes.slice(middle)} startingIndex={middle} />
        ) : null}
        <TabGroup />
      </Box>
      <Box width={width} height={Math.max(spacing.s, bottom)} backgroundColor="backgroundPrimary" />
      <Extras>
        {isNewsCodeThere && hasDiscover ? <DiscoverNews onChange={setHasNews} /> : null}
      </Extras>
    </Box>
  );
}

/** Whether the Discover tab has something that the customer hasn't seen. */
function useVantuUpsCarousels() {
  // Without a provider the session counts as loading, which keeps the badge hidden.
  const isSessionLoading = useContext(SessionManagerContext)?.isLoading ?? true;
  const isPollAvailable = useAppSelector(selectPollAvailable);
  const [hasNews, setHasNews] = useState(false);
  // Either source is enough for the badge, but neither shows before the session has loaded.
  return { isNewContent: !isSessionLoading && (hasNews || isPollAvailable), setHasNews };
}

const styles = StyleSheet.create({ cut: { overflow: 'hidden' } });

/**
 * The nested state is optional because a route has none until its own navigator has set one up.
 */
type Route = { name: string; state?: NavigationState | PartialState<NavigationState> };

type TabBarState = { index: number; routes: readonly Route[] };

/**
 * The tab and its first screen share a name, so the home tab is reported alike with and without
 * nested state. A screen that isn't listed becomes 'Unknown Screen'.
 */
const SCREEN_NAMES = new Map([
  ['Balance', 'Balance Tab'],
  ['HomeTab', 'Balance Tab'],
  ['Banking', 'Banking Screen'],
  ['Loan', 'Loans Screen'],
  ['CreditBuilder', 'Credit Builder Screen'],
  ['CreditCardHome', 'Credit Card Screen'],
  ['WalletTab', 'Wallet Tab'],
  ['VantuUpsTab', 'Vantu Ups Tab'],
  ['ProfileTab', 'Profile Tab'],
]);

/** What analytics call the screen on which the cash-control button is pressed. */
export const getScreenForCashControl = (state: TabBarState): string =>
  SCREEN_NAMES.get(getCurrentScreenName(state) ?? '') ?? 'Unknown Screen';

/** The open tab; on the home tab the screen that lies on top there. */
function getCurrentScreenName({ routes, index }: TabBarState): string | undefined {
  const route = routes[index];
  if (route?.name !== 'HomeTab') return route?.name;
  // The last route of a stack is the one on top: Balance followed by Banking gives 'Banking'.
  // Reading the end of the list also works for a partial state, which may carry no index.
  return route.state?.routes.at(-1)?.name ?? route.name;
}
