import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import {
  BonusesValueShowcaseIcon,
  CashbackValueShowcaseIcon,
  DebitRewardsValueShowcaseIcon,
  InterestsValueShowcaseIcon,
  RoundupsValueShowcaseIcon,
} from '@/modules/rewards/valueShowcase/valueShowcaseIcons';
import { mapTrnCodeToLifetimeRewardCategory } from '../codes/rewardCodes';
import {
  getTransactionIcon,
  getTransactionIconColors,
  type TransactionIconInput,
} from './getTransactionIcon';

type TransactionIconProps = TransactionIconInput & { testID?: string; skeleton?: boolean };

const REWARD_ICONS = {
  cashback: CashbackValueShowcaseIcon,
  interests: InterestsValueShowcaseIcon,
  roundups: RoundupsValueShowcaseIcon,
  debit_rewards: DebitRewardsValueShowcaseIcon,
  bonuses: BonusesValueShowcaseIcon,
};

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
