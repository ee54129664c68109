/*
 * Draws the leading icon of a transaction. A code that maps to a lifetime reward category gets
 * that category's showcase icon; any other code goes through getTransactionIcon for the glyph and
 * getTransactionIconColors for the well and glyph colours.
 */
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { mapTrnCodeToLifetimeRewardCategory } from '@/domain/transactions/rewardCodes';
import {
  getTransactionIcon,
  getTransactionIconColors,
  type TransactionIconInput,
} from './getTransactionIcon';
import {
  BonusesValueShowcaseIcon,
  CashbackValueShowcaseIcon,
  DebitRewardsValueShowcaseIcon,
  InterestsValueShowcaseIcon,
  RoundupsValueShowcaseIcon,
} from './valueShowcaseIcons';

type TransactionIconProps = TransactionIconInput & { testID?: string; skeleton?: boolean };

/**
 * The keys are the categories that the code lookup can give, and they also end up in the icon's
 * test id, as in transaction-cashback-icon.
 */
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
  // Showcase icons take no skeleton prop, so a loading row falls through to the plain well, which
  // does.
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
