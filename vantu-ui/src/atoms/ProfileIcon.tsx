import type { IconName } from '../icons/icons';
import type { ColorKey } from '../theme/colors';
import { VANTUIcon } from './VANTUIcon';

interface ProfileIconProps {
  icon: IconName;
  iconColor?: ColorKey;
}

/** The icon of a row in a profile's menu. */
export const ProfileIcon = ({ icon, iconColor = 'productBrandPrimary' }: ProfileIconProps) => (
  <VANTUIcon key={icon} name={icon} size="sxl" color={iconColor} testID="profile-icon" />
);
