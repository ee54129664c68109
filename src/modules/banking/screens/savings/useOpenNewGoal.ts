import { selectFeatureShowNewGoalsExperience } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useBankingTargets } from '../useBankingTargets';

/** Leads to where a savings goal is set; absent while the app lacks that. */
export function useOpenNewGoal(): (() => void) | undefined {
  const { has, navigate } = useBankingTargets();
  const hasNewGoals = useAppSelector(selectFeatureShowNewGoalsExperience);
  if (!has('SavePocket')) return undefined;
  return () =>
    hasNewGoals
      ? navigate('SavePocket', { screen: 'SavePocketGoalName' })
      : navigate('SavePocket', { screen: 'CreateSavePocket', params: { isModal: false } });
}
