/*
 * Returns a handler that opens the savings goal flow, at the goal name screen if the new goals
 * feature is on and at the older entry otherwise.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureShowNewGoalsExperience } from '@/domain/bankingUser/bankingFeatureSelectors';

/** Leads to where a savings goal is set. */
export function useOpenNewGoal() {
  const { navigate } = useNavigation();
  const hasNewGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  // Both screens belong to the SavePocket stack, so only the screen name depends on the feature.
  const screen = hasNewGoals ? 'SavePocketGoalName' : 'CreateSavePocket';
  return () => navigate('SavePocket', { screen });
}
