/*
 * Draws a savings goal as a row with its avatar, name, available balance and up to two lines on
 * goal amount and rate.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints/pocketTypes';
import '../strings';
import { toRateLabel } from './toRateLabel';

interface GoalCellProps {
  goal: BankingPocket;
  /** Percent a year, where the list doesn't say it for all. */
  interestRate?: number;
  /**
   * Without it the row shows no chevron.
   */
  onPress?: () => void;
  testID: string;
}

export function GoalCell({ goal, interestRate, onPress, testID }: GoalCellProps) {
  // A goal with no amount set counts as 0 and gets no goal label.
  const { name, goal_amount: value = 0, available_balance } = goal;
  const rateLabel = toRateLabel(interestRate);
  const goalLabel =
    value > 0
      ? templateTs1('savingsGoalLabel', { goalAmount: safeToCurrencyFormat({ value }) })
      : undefined;
  // The lines beneath the name close up: with a goal amount it comes second and the rate third;
  // without one the rate moves up to second and the third stays empty.
  return (
    <SmallCell
      LeftmostColumn={
        <PocketAvatar pocket={goal} showGoalProgress testID={`${testID}-goal-avatar`} />
      }
      leftColumnPrimaryLabel={name}
      leftColumnSecondaryLabel={goalLabel ?? rateLabel}
      leftColumnTertiaryLabel={goalLabel && rateLabel}
      rightColumnPrimaryLabel={safeToCurrencyFormat({ value: available_balance })}
      chevron={onPress !== undefined}
      onPress={onPress}
      testID={testID}
    />
  );
}
