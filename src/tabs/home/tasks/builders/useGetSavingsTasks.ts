/*
 * Offers the savings goal task once the pockets query has succeeded, the store holds no goals for
 * the customer and the goals feature is on; otherwise the list is empty. The query's own data
 * isn't read here: only its success counts, and the goals come from a selector on the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectSavingsGoals } from '@/domain/banking/pockets/savingsSelectors';
import { selectFeatureShowNewGoalsExperience } from '@/domain/bankingUser/bankingFeatureSelectors';
import type { BalanceTask } from '../BalanceTask';
import '../strings';

const GOAL_KEY = 'savings-goal-task-cell';

/** For customers who save for nothing in particular yet. */
export function useGetSavingsTasks({ skip }: { skip: boolean }): {
  isLoading: boolean;
  tasks: BalanceTask[];
} {
  const { navigate } = useNavigation();
  const userId = useAppSelector(selectUserId);
  // Skipped from the start, the query neither loads nor succeeds, so the result is an empty list
  // that nobody has to wait for.
  const { isLoading, isSuccess } = useGetBankingPocketsQuery({ userId }, { skip: skip || !userId });
  const hasGoals = useAppSelector(selectSavingsGoals(userId)).length > 0;
  const canSetGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  // No goals proves nothing until the query has succeeded, so success must be asked as well; a
  // failed query offers no task.
  if (!isSuccess || hasGoals || !canSetGoals) return { isLoading, tasks: [] };

  const goal: BalanceTask = {
    key: GOAL_KEY,
    testID: GOAL_KEY,
    header: templateTs1('savingsGoalTaskHeader'),
    subheader: templateTs1('savingsGoalTaskSubheader'),
    analytics: ['TaskButtonCreateGoal'],
    onPress: () => navigate('SavePocket', { screen: 'SavePocketGoalName' }),
  };
  return { isLoading, tasks: [goal] };
}
