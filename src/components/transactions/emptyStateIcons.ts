import type { IconName } from 'vantu-ui/icons/icons';
import type { ColorKey } from 'vantu-ui/theme/colors';

export type NullStateIcon = { name: IconName; iconColor: ColorKey; backgroundColor: ColorKey };

const SAVINGS = {
  iconColor: 'productSavingsExtraDark',
  backgroundColor: 'productSavingsPrimary',
} as const;

const ROUND_UP: NullStateIcon = {
  name: 'MoneyMovementRoundUp',
  iconColor: 'productRoundUpsDark',
  backgroundColor: 'productRoundUpsPrimary',
};

export const EMPTY_STATE_ICONS: NullStateIcon[] = [
  { name: 'MoneyMovementMoneyIn', ...SAVINGS },
  ROUND_UP,
  { name: 'GenericApy', ...SAVINGS },
];

export const EMPTY_STATE_ROUND_UPS_ICON: NullStateIcon[] = [ROUND_UP];
