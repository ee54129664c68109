import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { TAB_ICON_V2_HEIGHT, TAB_ICON_V2_WIDTH } from '@/core/layout/tabBarSizes';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TABS, type TabName } from './tabs';

type TabIconProps = { tab: TabName; focused: boolean; badgeShown?: boolean };

export function TabIcon({ tab, focused, badgeShown = false }: TabIconProps) {
  const { icons, testID, label } = TABS[tab];
  const [active, inactive] = icons;
  return (
    <Box width={TAB_ICON_V2_WIDTH} height={TAB_ICON_V2_HEIGHT} alignItems="center">
      <Box>
        <VANTUIcon
          name={focused ? active : inactive}
          size="_tabBar"
          color={focused ? 'contentPrimary' : 'contentSecondary'}
          testID={testID}
        />
        {badgeShown ? (
          <Box position="absolute" top={0} right={0}>
            <CircleWell size="badge" color="accentE" testID={`${testID}-badge`} />
          </Box>
        ) : null}
      </Box>
      <Spacer vertical="tiny" />
      <Text
        variant="body-micro-medium"
        color={focused ? 'contentPrimary' : 'contentTertiary'}
        numberOfLines={1}
      >
        {templateTs1(label)}
      </Text>
    </Box>
  );
}
