import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useGetUserUserIdFeaturesQuery } from '@/core/bankingUser/bankingUsersApi';
import {
  selectIsCreditCardOnlyUser,
  selectIsPayLaterUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useActivationChecklistTask } from '../checklist/hooks/useActivationChecklistTask';
import { useSetupBiometricsTask } from './builders/useSetupBiometricsTask';
import { tasksLoadEvent } from './rules/tasksLoadEvent';
import { useBalanceTasks } from './useBalanceTasks';
import { useRotatedBalanceCarouselTasks } from './useRotatedBalanceCarouselTasks';

const selectHasNoBankingFeatures = (state: RootState) =>
  selectIsCreditCardOnlyUser(state) || selectIsPayLaterUserWithoutDDA(state);

/** What the carousel shows, the first task first. */
export function useGetBalanceCarouselTasks() {
  const userId = useAppSelector(selectUserId);
  const hasNoFeatures = useAppSelector(selectHasNoBankingFeatures);
  const features = useGetUserUserIdFeaturesQuery({ userId }, { skip: hasNoFeatures || !userId });
  const checklist = useActivationChecklistTask();
  const balance = useBalanceTasks();
  const biometrics = useSetupBiometricsTask();

  const isLoading = [features, checklist, balance, biometrics].some((source) => source.isLoading);
  const base = checklist.task ? [checklist.task] : balance.tasks;
  const all = biometrics.task ? [biometrics.task, ...base] : base;
  const { rotatedTasks, rotationInterval } = useRotatedBalanceCarouselTasks(all);

  const carousel = { tasks: rotatedTasks, activationChecklistTask: checklist.task, isLoading };
  useLoadEvent('BalanceTaskButtons', tasksLoadEvent({ ...carousel, rotationInterval }));
  return carousel;
}
