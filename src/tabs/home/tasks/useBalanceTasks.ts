/*
 * Runs the task builders, waits until none is loading and joins their results into one ordered
 * list. Builders decide for themselves whether they have something to offer; this hook only
 * gathers and sorts.
 */
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { BalanceTask } from './BalanceTask';
import { useCheckDepositTask } from './builders/useCheckDepositTask';
import { useCreditBuilderSetAsideFundsTask } from './builders/useCreditBuilderSetAsideFundsTask';
import { useGetDirectDepositTask } from './builders/useGetDirectDepositTask';
import { useGetPermanentCardRequestTask } from './builders/useGetPermanentCardRequestTask';
import { useGetSavingsTasks } from './builders/useGetSavingsTasks';
import { useGetUserInfoTasks } from './builders/useGetUserInfoTasks';
import { useReferAFriendTask } from './builders/useReferAFriendTask';
import { useUpgradeSecureCardTask } from './builders/useUpgradeSecureCardTask';
import { orderTasks } from './rules/orderTasks';

/** The tasks of all products, in their order. */
export function useBalanceTasks(): { tasks: BalanceTask[]; isLoading: boolean } {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  // Without the flag `order` is undefined, and the tasks keep the order in which they are
  // gathered.
  const { order } = useJsonFlag('balance-task-carousel-order-flag') ?? {};
  // These are hooks, so each must be called on every render; a condition goes in as `skip`. Their
  // sequence also settles ties, because the sort leaves tasks of equal rank as they were.
  const results = [
    useGetPermanentCardRequestTask(),
    useReferAFriendTask(),
    useGetDirectDepositTask(),
    useGetUserInfoTasks(),
    useGetSavingsTasks({ skip: !isBankingActive }),
    useCheckDepositTask(),
    useCreditBuilderSetAsideFundsTask(),
    useUpgradeSecureCardTask(),
  ];
  // One slow builder holds back the whole list, so tasks don't appear one by one and shift about.
  if (results.some(({ isLoading }) => isLoading)) return { tasks: [], isLoading: true };
  // Some builders return a list and others a single task or none; a missing one becomes an empty
  // list and vanishes.
  const tasks = results.flatMap((result) =>
    'tasks' in result ? result.tasks : (result.task ?? []),
  );
  return { tasks: orderTasks(tasks, order), isLoading: false };
}
