import { selectFeatureShowNewGoalsExperience } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useBankingTargets } from '../useBankingTargets';

/** Leads to where a savings goal is set; absent while the app lacks that. */
export function useOpenNewGoal(): (() => void) | undefined {
  const { has, navigate } = useBankingTargets();
  const hasNewGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  if (hasNewGoals) {
    return has('SavePocket', 'SavePocketGoalName')
      ? () => navigate('SavePocket', { screen: 'SavePocketGoalName' })
      : undefined;
  }
  return has('SavePocket', 'CreateSavePocket')
    ? () => navigate('SavePocket', { screen: 'CreateSavePocket', params: { isModal: false } })
    : undefined;
}
