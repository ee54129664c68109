/*
 * Draws a run of neighbouring tabs and answers their presses. A section receives the navigator's
 * whole state but only its own slice of the routes, and the starting index ties the two together.
 * A press is first announced as an event and leads to navigation only if no listener objects. The
 * sections carry fixed ids, by which a separate, empty element presents them to assistive
 * technology as one tab list.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { triggerHaptic } from 'vantu-ui/haptics/triggerHaptic';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { TAB_ICON_V2_HEIGHT, TAB_ICON_V2_WIDTH } from '@/components/tabBar';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isTabName, LINE_WIDTH, TABS, type TabName } from './tabs';
import './strings';

/**
 * A tab that is left out has no badge.
 */
export type BadgesShown = Partial<Record<TabName, boolean>>;

type TabSectionProps = Pick<BottomTabBarProps, 'state' | 'navigation'> & {
  /**
   * A slice without gaps, in the order of the navigator's routes; otherwise the sum with
   * startingIndex would point at the wrong tab.
   */
  tabs: BottomTabBarProps['state']['routes'];
  /** The place of the first of these tabs among all. */
  startingIndex: number;
  badgesShown: BadgesShown;
};

/**
 * The section starting at 0 takes the first id, a later one the second. TabGroup refers to both,
 * so the ids have to be unique on the page.
 */
const SIDES = ['first-tabs', 'more-tabs'];

/** The tabs are one group for who listens, who comes to it after the cash-control button in their middle. */
export const TabGroup = () => (
  <Box role="tablist" aria-owns={SIDES.join(' ')} position="absolute" />
);

/** The tabs on one side of the cash-control button. */
export function TabSection(props: TabSectionProps) {
  const { tabs, state, navigation, startingIndex, badgesShown } = props;

  // The haptic comes first, so it is felt even when the tab is already open or a listener stops
  // the navigation.
  const press = (route: (typeof tabs)[number], focused: boolean) => {
    triggerHaptic('impactLight');
    // Sent for the open tab too, since a nested stack may answer it by returning to its first
    // screen. Without canPreventDefault a listener couldn't stop the navigation.
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: route.key,
      canPreventDefault: true,
    });
    if (!focused && !defaultPrevented) navigation.navigate(route.name);
  };

  return (
    <Box
      id={SIDES[startingIndex > 0 ? 1 : 0]}
      flex={2}
      // On an enlarged page a label reaches over the ground of the round button.
      zIndex={2}
      flexDirection="row"
      backgroundColor="backgroundPrimary"
      borderTopWidth={LINE_WIDTH}
      borderColor="borderPrimary"
    >
      {tabs.map((route, index) => {
        const { name } = route;
        // With four tabs Wallet has index 0 in the second section, and 0 + 2 matches a state index
        // of 2.
        const focused = state.index === index + startingIndex;
        // A route without an entry in TABS draws nothing but still uses up its index, so the focus
        // of the tabs after it stays right.
        if (!isTabName(name)) return null;
        const label = templateTs1(TABS[name].label);
        // The news is also put into the spoken label, as the dot alone says nothing to a screen
        // reader.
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

type TabIconProps = { tab: TabName; focused: boolean; badgeShown?: boolean };

function TabIcon({ tab, focused, badgeShown = false }: TabIconProps) {
  // The same testID appears in three forms: 'wallet-tab' on the icon, 'wallet-tab-button' on the
  // pressable and 'wallet-tab-badge' on the dot.
  const { icons, testID, label } = TABS[tab];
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

type TabBarIconV2Props = {
  name: IconName;
  /**
   * Kept to one line and cut with an ellipsis, so a long label can't make the bar's content
   * taller.
   */
  label?: string;
  focused: boolean;
  showBadge: boolean;
  testID: string;
};

/** An icon above its label, with a dot when there is something new behind it. */
const TabBarIconV2 = ({ name, label, focused, showBadge, testID }: TabBarIconV2Props) => (
  <>
    <Box>
      <VANTUIcon
        name={name}
        size="_tabBar"
        color={focused ? 'contentPrimary' : 'contentSecondary'}
        testID={testID}
      />
      {showBadge ? (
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
      ellipsizeMode="tail"
    >
      {label}
    </Text>
  </>
);
