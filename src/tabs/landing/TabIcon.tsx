/*
 * Looks up a tab's icons, label key and test id by its name and draws them in a box of fixed size.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { TAB_ICON_V2_HEIGHT, TAB_ICON_V2_WIDTH } from '@/core/layout/tabBarSizes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TabBarIconV2 } from './TabBarIconV2';
import { TABS, type TabName } from './tabs';

type TabIconProps = { tab: TabName; focused: boolean; badgeShown?: boolean };

export function TabIcon({ tab, focused, badgeShown = false }: TabIconProps) {
  const { icons, testID, label } = TABS[tab];
  // The pair is ordered: swapped, the open tab would show its inactive icon.
  const [active, inactive] = icons;
  return (
    <Box width={TAB_ICON_V2_WIDTH} height={TAB_ICON_V2_HEIGHT} alignItems="center">
      <TabBarIconV2
        name={focused ? active : inactive}
        label={templateTs1(label)}
        focused={focused}
        showBadge={badgeShown}
        testID={testID}
      />
    </Box>
  );
}
