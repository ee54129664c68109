/*
 * Turns the state of the carousel into its load event: loading, disabled or loaded. Only the
 * loaded one carries properties, namely the keys in the order shown and a yes or no for each task
 * in a fixed table.
 */
import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import type { BalanceTask } from '../BalanceTask';

/** Begins the key of every task that invites to refer a friend. */
export const REFER_A_FRIEND_TASK_CELL = 'refer-a-friend-task-cell';

/**
 * Property names with the key prefixes they look for. A property is sent as false when its task is
 * absent.
 */
const REPORTED_TASKS = {
  TaskButtonActivateCardAppears: 'activate-card-task-cell',
  TaskButtonAddMoneyAppears: 'add-money-task-cell',
  TaskButtonDigitalWalletAppears: 'add-to-native-wallet-task-cell',
  TaskButtonDirectDepositAppears: 'direct-deposit-task-cell',
  TaskButtonOrderCardAppears: 'permanent-card-task-cell',
  TaskButtonReferralAppears: REFER_A_FRIEND_TASK_CELL,
};

type Carousel = {
  tasks: BalanceTask[];
  activationChecklistTask?: BalanceTask;
  isLoading: boolean;
  rotationInterval?: number;
};

/** What the carousel reports of itself; the checklist in its place reports nothing. */
export function tasksLoadEvent(carousel: Carousel): LoadEventState {
  const { tasks, activationChecklistTask, isLoading, rotationInterval } = carousel;
  // Comes first, so a checklist that is already there doesn't report disabled while other sources
  // load.
  if (isLoading) return { status: 'loading' };
  if (activationChecklistTask) return { status: 'disabled' };
  const keys = tasks.map(({ key }) => key);
  // The key `refer-a-friend-task-cell7` makes `TaskButtonReferralAppears` true, which an exact
  // comparison would miss.
  const appears = Object.entries(REPORTED_TASKS).map(([property, prefix]) => [
    property,
    keys.some((key) => key.startsWith(prefix)),
  ]);
  // With no tasks `ShownTasks` is empty and `DefaultTask` undefined, but the status is still
  // loaded.
  return {
    status: 'loaded',
    properties: {
      ShownTasks: keys,
      RotationInterval: rotationInterval,
      DefaultTask: keys[0],
      ...Object.fromEntries(appears),
    },
  };
}
