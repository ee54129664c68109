import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { ProfileIcon } from 'vantu-ui/atoms/ProfileIcon';
import { Text } from 'vantu-ui/atoms/Text';
import type { IconName } from 'vantu-ui/icons/icons';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import type { ColorKey } from 'vantu-ui/theme/colors';

export type ProfileMenuItem = {
  /** Tells the item from the others. */
  key: string;
  header: string;
  subheader?: string;
  icon: IconName;
  iconColor?: ColorKey;
  /** What is set at present, to the right. */
  information?: string;
  onPress: () => void;
  analytics: AnalyticsPair;
};

type ProfileMenuProps = Pick<BoxProps, 'marginHorizontal' | 'minHeight'> & {
  menuItems: ProfileMenuItem[];
};

export const ProfileMenu = ({ menuItems, ...box }: ProfileMenuProps) => (
  <Box {...box}>
    {menuItems.map((item, index) => (
      <MenuCell key={item.key} item={item} isLast={index === menuItems.length - 1} />
    ))}
  </Box>
);

function MenuCell({ item, isLast }: { item: ProfileMenuItem; isLast: boolean }) {
  const { key, header, subheader = '', icon, iconColor, information, onPress, analytics } = item;
  const testID = `profile-menu-item-${key}`;
  return (
    <SmallCell
      leftColumnPrimaryLabel={header}
      leftColumnSecondaryLabel={subheader}
      multilinePrimaryLabel
      multilineSecondaryLabel
      LeftmostColumn={<ProfileIcon icon={icon} iconColor={iconColor} />}
      RightColumnPrimary={
        information ? (
          <Text variant="body-m-regular" color="contentLink" testID={`${testID}-link`}>
            {information}
          </Text>
        ) : undefined
      }
      onPress={onPress}
      analytics={analytics}
      borderBottom={!isLast}
      testID={testID}
    />
  );
}
