/*
 * Gathers the tasks of all products, lets the activation checklist take their place if there is
 * one, and puts the biometrics task in front. The result is rotated by session count, reported as
 * a load event and returned. Product tasks are ordered before rotation, so the flag's order is the
 * starting point from which the sessions turn. Loading covers four sources: the features query,
 * the checklist, the product tasks and biometrics.
 */
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import {
  selectIsBankingActiveUser,
  selectIsCreditCardOnlyUser,
  selectIsPayLaterUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { useStringFlag } from '@/core/flags/stringFlags';
import { getSessionCount } from '@/core/session/sessionCount';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import { useGetAddToWalletTask } from '@/domain/cardTasks/useGetAddToWalletTask';
import { useCreditBuilderSetAsideFundsTask } from '@/modules/creditBuilder/useCreditBuilderSetAsideFundsTask';
import { useActivationChecklistTask } from '../checklist/useActivationChecklistTask';
import type { BalanceTask } from './BalanceTask';
import { useCheckDepositTask } from './builders/useCheckDepositTask';
import { useGetDirectDepositTask } from './builders/useGetDirectDepositTask';
import { useGetPermanentCardRequestTask } from './builders/useGetPermanentCardRequestTask';
import { useGetSavingsTasks } from './builders/useGetSavingsTasks';
import { useGetUserInfoTasks } from './builders/useGetUserInfoTasks';
import { useReferAFriendTask } from './builders/useReferAFriendTask';
import { useSetupBiometricsTask } from './builders/useSetupBiometricsTask';
import { useUpgradeSecureCardTask } from './builders/useUpgradeSecureCardTask';
import { orderTasks, readRotationInterval, rotateTasks, tasksLoadEvent } from './carouselRules';

/** What the carousel shows, the first task first. */
export function useGetBalanceCarouselTasks() {
  const userId = useAppSelector(selectUserId);
  const hasNoFeatures = useAppSelector(selectHasNoBankingFeatures);
  // Only the loading state of this query is used here. Skipped, it doesn't hold the carousel up
  // for customers without banking features.
  const features = useGetUserUserIdFeaturesQuery({ userId }, { skip: hasNoFeatures || !userId });
  const checklist = useActivationChecklistTask();
  const balance = useBalanceTasks();
  const biometrics = useSetupBiometricsTask();

  const isLoading = [features, checklist, balance, biometrics].some((source) => source.isLoading);
  // The checklist replaces the product tasks altogether, though their hooks still run and their
  // loading still counts.
  const base = checklist.task ? [checklist.task] : balance.tasks;
  // Biometrics goes before the checklist as well. Being highlighted, it also stays in front when
  // the rest rotates.
  const all = biometrics.task ? [biometrics.task, ...base] : base;
  const { rotatedTasks, rotationInterval } = useRotatedBalanceCarouselTasks(all);

  // While `isLoading` is true the list may already hold tasks, for example when only the features
  // are outstanding, so readers have to look at both.
  const carousel = { tasks: rotatedTasks, activationChecklistTask: checklist.task, isLoading };
  // The interval is added for the event alone and isn't part of what the hook returns.
  useLoadEvent('BalanceTaskButtons', tasksLoadEvent({ ...carousel, rotationInterval }));
  return carousel;
}

const selectHasNoBankingFeatures = (state: RootState) =>
  selectIsCreditCardOnlyUser(state) || selectIsPayLaterUserWithoutDDA(state);

/** The tasks of all products, in their order. */
function useBalanceTasks(): { tasks: BalanceTask[]; isLoading: boolean } {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const { order } = useJsonFlag('balance-task-carousel-order-flag') ?? {};
  // All nine run on each render, as hooks must. Where the flag's order says nothing of two tasks,
  // the one gathered earlier here comes first.
  const results = [
    useGetPermanentCardRequestTask(),
    useReferAFriendTask(),
    useGetAddToWalletTask(),
    useGetDirectDepositTask(),
    useGetUserInfoTasks(),
    useGetSavingsTasks({ skip: !isBankingActive }),
    useCheckDepositTask(),
    useCreditBuilderSetAsideFundsTask(),
    useUpgradeSecureCardTask(),
  ];
  // An empty list stands in until the last builder is ready, so a partial one is never ordered or
  // rotated.
  if (results.some(({ isLoading }) => isLoading)) return { tasks: [], isLoading: true };
  // A result has either `tasks` or an optional `task`; checking for the property tells them apart,
  // even when the list is empty.
  const tasks = results.flatMap((result) =>
    'tasks' in result ? result.tasks : (result.task ?? []),
  );
  return { tasks: orderTasks(tasks, order), isLoading: false };
}

/**
 * With a flag of '3', the tasks A B C stay so in sessions 1 to 3, become B C A in sessions 4 to 6
 * and C A B in 7 to 9. A flag that is no number, or 0, gives no interval and no turning.
 */
function useRotatedBalanceCarouselTasks(tasks: BalanceTask[]) {
  const rotationInterval = readRotationInterval(useStringFlag('user-can-view-task-rotation-logic'));
  const sessionCount = useAppSelector(getSessionCount);
  return {
    rotationInterval,
    rotatedTasks: rotateTasks(tasks, { interval: rotationInterval, sessionCount }),
  };
}
