import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectSavingsGoals,
  selectSavingsGoalsCommonInterestRate,
} from '@/domain/banking/pockets/savingsSelectors';
import '../strings';
import { GoalCell } from './GoalCell';
import { SavingsList } from './SavingsList';
import { useOpenNewGoal } from './useOpenNewGoal';

/** What the customer saves for, also together with others. */
export function GoalList() {
  const userId = useAppSelector(selectUserId);
  const goals = useAppSelector(selectSavingsGoals(userId));
  const commonRate = useAppSelector(selectSavingsGoalsCommonInterestRate(userId));
  const canSetGoal = useOpenNewGoal() !== undefined;
  // The title alone leads on to the card that sets the first goal.
  if (goals.length === 0 && !canSetGoal) return null;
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
