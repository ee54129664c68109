import { useNavigation } from '@react-navigation/native';
import { selectFeatureShowNewGoalsExperience } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';

/** Leads to where a savings goal is set. */
export function useOpenNewGoal() {
  const { navigate } = useNavigation();
  const hasNewGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  const screen = hasNewGoals ? 'SavePocketGoalName' : 'CreateSavePocket';
  return () => navigate('SavePocket', { screen });
}
