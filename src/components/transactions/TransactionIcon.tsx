import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import type { IconName } from 'vantu-ui/icons/icons';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { TransactionVariant } from '@/domain/transactions/getTransactionVariant';
import { mapTrnCodeToLifetimeRewardCategory } from '@/domain/transactions/rewardCodes';
import { getMerchantCategoryIconName } from './categoryIcons';
import {
  getMerchantCategoryIconColors,
  getTransactionIcon,
  getTransactionIconColors,
  type TransactionIconInput,
} from './getTransactionIcon';

type TransactionIconProps = TransactionIconInput & { testID?: string; skeleton?: boolean };

/** Tells at a glance what kind of transaction it is. */
export function TransactionIcon({ testID, skeleton, ...input }: TransactionIconProps) {
  const reward = mapTrnCodeToLifetimeRewardCategory(input.trnCode);
  if (reward && !skeleton) {
    const RewardIcon = REWARD_ICONS[reward];
    return <RewardIcon variant="cell" iconTestId={`transaction-${reward}-icon`} />;
  }
  const { wellColor, color } = getTransactionIconColors(input);
  return (
    <CircleWell color={wellColor} skeleton={skeleton} testID={`${testID}-icon-well`}>
      <VANTUIcon {...getTransactionIcon(input)} size="l" color={color} />
    </CircleWell>
  );
}

interface TransactionIconByCategoryProps {
  category: string;
  variant: TransactionVariant;
  /** For an icon that stands on the page itself. */
  inverted?: boolean;
}

export const TransactionIconByCategory = (props: TransactionIconByCategoryProps) => (
  <VANTUIcon
    {...getMerchantCategoryIconName(props.category)}
    size="l"
    color={getMerchantCategoryIconColors(props.category, props.variant, props.inverted).color}
  />
);

type ValueShowcaseIconProps = { variant?: 'cell' | 'filter'; iconTestId?: string };
type Look = { name: IconName; color: ColorKey; wellColor: ColorKey };

const ShowcaseIcon = ({ look, variant, iconTestId }: ValueShowcaseIconProps & { look: Look }) => (
  <CircleWell size={variant === 'filter' ? 'l' : 'default'} color={look.wellColor}>
    <VANTUIcon name={look.name} size="l" color={look.color} testID={iconTestId} />
  </CircleWell>
);

const LOOKS = {
  cashback: { name: 'MoneyMovementCashBack', wellColor: 'green', color: 'greenDark' },
  interests: { name: 'GenericApy', wellColor: 'azure', color: 'azure2XDark' },
  bonuses: { name: 'GenericRewardsBadge', wellColor: 'orange', color: 'orangeDark' },
  roundups: { name: 'MoneyMovementRoundUp', wellColor: 'yellow', color: 'yellowDark' },
} as const satisfies Record<string, Look>;

/** What an account gave its customer, by kind. */
export const CashbackValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.cashback} {...props} />
);
export const DebitRewardsValueShowcaseIcon = CashbackValueShowcaseIcon;
export const InterestsValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.interests} {...props} />
);
export const BonusesValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.bonuses} {...props} />
);
export const RoundupsValueShowcaseIcon = (props: ValueShowcaseIconProps) => (
  <ShowcaseIcon look={LOOKS.roundups} {...props} />
);

const REWARD_ICONS = {
  cashback: CashbackValueShowcaseIcon,
  interests: InterestsValueShowcaseIcon,
  roundups: RoundupsValueShowcaseIcon,
  debit_rewards: DebitRewardsValueShowcaseIcon,
  bonuses: BonusesValueShowcaseIcon,
};
