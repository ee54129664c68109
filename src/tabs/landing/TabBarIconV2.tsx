/*
 * Draws a tab's icon and label, and a badge over the icon's top right corner on request. Focus
 * changes only the colours here, so the caller has to pass the icon that matches it.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';

type TabBarIconV2Props = {
  name: IconName;
  label?: string;
  focused: boolean;
  showBadge: boolean;
  /**
   * Goes to the icon itself; the badge adds a suffix, so 'home-tab' gives 'home-tab-badge'.
   */
  testID: string;
};

/** An icon above its label, with a dot when there is something new behind it. */
export const TabBarIconV2 = ({ name, label, focused, showBadge, testID }: TabBarIconV2Props) => (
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
    >
      {label}
    </Text>
  </>
);
