import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LINE_WIDTH } from './lineWidth';
import { TabIcon } from './TabIcon';
import { isTabName, TABS, type TabName } from './tabs';

export type BadgesShown = Partial<Record<TabName, boolean>>;

type TabSectionProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  tabs: BottomTabBarProps['state']['routes'];
  /** The place of the first of these tabs among all. */
  startingIndex: number;
  badgesShown: BadgesShown;
};

/** The tabs on one side of the cash-control button. */
export function TabSection(props: TabSectionProps) {
  const { tabs, state, navigation, startingIndex, badgesShown } = props;

  const press = (route: (typeof tabs)[number], focused: boolean) => {
    triggerHaptic('impactLight');
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (!focused && !defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <Box
      role="tablist"
      flex={2}
      flexDirection="row"
      backgroundColor="backgroundPrimary"
      borderTopWidth={LINE_WIDTH}
      borderColor="borderPrimary"
    >
      {tabs.map((route, index) => {
        const { name } = route;
        const focused = state.index === index + startingIndex;
        if (!isTabName(name)) return null;
        const label = templateTs1(TABS[name].label);
        const hasNews = badgesShown[name] === true;
        return (
          <PressableContainer
            key={route.key}
            accessibilityRole="tab"
            accessibilityLabel={hasNews ? templateTs1('tabBarLabelWithNews', { label }) : label}
            aria-selected={focused}
            flex={1}
            marginTop="tiny"
            marginHorizontal="tiny"
            borderRadius={12}
            alignItems="center"
            justifyContent="flex-end"
            onPress={() => press(route, focused)}
            testID={`${TABS[name].testID}-button`}
          >
            <TabIcon tab={name} focused={focused} badgeShown={hasNews} />
          </PressableContainer>
        );
      })}
    </Box>
  );
}
