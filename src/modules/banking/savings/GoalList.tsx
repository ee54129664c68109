/*
 * Reads the user's savings goals and their common interest rate from the store and gives both to
 * SavingsList, along with a function that renders a goal as a GoalCell. The list supplies each
 * cell's rate, press handler and test id; the cell adds what it reads from the goal.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { PocketAvatar } from '@/components/accountIcons/PocketAvatar';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import {
  selectSavingsGoals,
  selectSavingsGoalsCommonInterestRate,
} from '@/domain/banking/pockets/savingsSelectors';
import { type SavingsCellData, SavingsList, toRateLabel } from './SavingsList';
import '../strings';

/** What the customer saves for, also together with others. The title alone leads on to the first goal. */
export function GoalList() {
  const userId = useAppSelector(selectUserId);
  // An empty list is passed on too, because the title is needed before there is a first goal;
  // PocketList returns null instead.
  const goals = useAppSelector(selectSavingsGoals(userId));
  // This goes to the list and not to the cells, which show whatever interestRate the list hands
  // them.
  const commonRate = useAppSelector(selectSavingsGoalsCommonInterestRate(userId));
  return (
    <SavingsList
      name="goal"
      title={templateTs1('savingsGoalsTitle')}
      pockets={goals}
      commonRate={commonRate}
      renderCell={(goal, data) => <GoalCell goal={goal} {...data} />}
    />
  );
}

type GoalCellProps = SavingsCellData & { goal: BankingPocket };

function GoalCell({ goal, interestRate, onPress, testID }: GoalCellProps) {
  const { name, goal_amount: value = 0, available_balance } = goal;
  const rateLabel = toRateLabel(interestRate);
  // An amount of 0 or none leaves this undefined, and the rate then takes the second line instead
  // of the third.
  const goalLabel =
    value > 0
      ? templateTs1('savingsGoalLabel', { goalAmount: safeToCurrencyFormat({ value }) })
      : undefined;
  return (
    <SmallCell
      LeftmostColumn={
        <PocketAvatar pocket={goal} showGoalProgress testID={`${testID}-goal-avatar`} />
      }
      leftColumnPrimaryLabel={name}
      leftColumnSecondaryLabel={goalLabel ?? rateLabel}
      leftColumnTertiaryLabel={goalLabel && rateLabel}
      rightColumnPrimaryLabel={safeToCurrencyFormat({ value: available_balance })}
      multilinePrimaryLabel
      multilineSecondaryLabel
      chevron={onPress !== undefined}
      onPress={onPress}
      testID={testID}
    />
  );
}
