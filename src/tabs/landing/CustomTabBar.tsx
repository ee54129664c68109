import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { useSafeInsets } from 'vantu-ui/hooks/useSafeInsets';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { TAB_BAR_HEIGHT } from '@/core/layout/tabBarSizes';
import { useCanUserViewCashControl } from '@/core/layout/useCanUserViewCashControl';
import { CashControlSection } from './CashControlSection';
import { getScreenForCashControl } from './getScreenForCashControl';
import { TabSection } from './TabSection';
import { useVantuUpsCarousels } from './useVantuUpsCarousels';
import './strings';

const LARGEST_NARROW_WIDTH = 480;
/** With fewer tabs the cash-control button stands at the end of the bar. */
const TABS_AROUND_CASH_CONTROL = 4;

/** The main tabs, over the lower edge of their screens. */
export function CustomTabBar({ state, navigation }: BottomTabBarProps) {
  const { width } = useThemedWindowDimensions();
  const { bottom } = useSafeInsets();
  const { spacing } = useDesignTheme();
  const hasCashControl = useCanUserViewCashControl();
  const { isNewContent } = useVantuUpsCarousels();

  const { routes } = state;
  const middle = routes.length === TABS_AROUND_CASH_CONTROL ? routes.length / 2 : routes.length;
  const section = { state, navigation, badgesShown: { VantuUpsTab: isNewContent } };
  return (
    <Box
      pointerEvents="box-none"
      justifyContent="flex-end"
      alignItems="center"
      style={StyleSheet.absoluteFill}
    >
      <Box flexDirection="row" width={width} height={TAB_BAR_HEIGHT} zIndex={1}>
        <TabSection {...section} tabs={routes.slice(0, middle)} startingIndex={0} />
        {hasCashControl ? (
          <CashControlSection
            screen={getScreenForCashControl(state)}
            wideScreen={width > LARGEST_NARROW_WIDTH}
          />
        ) : null}
        {middle < routes.length ? (
          <TabSection {...section} tabs={routes.slice(middle)} startingIndex={middle} />
        ) : null}
      </Box>
      <Box width={width} height={Math.max(spacing.s, bottom)} backgroundColor="backgroundPrimary" />
    </Box>
  );
}
