import type { LoadEventState } from '@/core/analytics/ScreenLoadMiddleware';
import type { BalanceTask } from './BalanceTask';

const LAST_RANK = 100;

/** Puts tasks in the order of the key prefixes; those that none fits stay as they are, behind. */
export function orderTasks(tasks: BalanceTask[], order: string[] = []): BalanceTask[] {
  const rankOf = ({ key }: BalanceTask) => {
    const rank = order.findIndex((prefix) => key.startsWith(prefix));
    return rank < 0 ? LAST_RANK : rank;
  };
  return [...tasks].sort((one, other) => rankOf(one) - rankOf(other));
}

/** A number of sessions; nothing when the text names none. */
export const readRotationInterval = (text: string): number | undefined => Number(text) || undefined;

/** Puts another task first every few sessions. Highlighted ones stay in front. */
export function rotateTasks(
  tasks: BalanceTask[],
  { interval, sessionCount }: { interval?: number; sessionCount: number },
): BalanceTask[] {
  const others = tasks.filter(({ highlighted }) => !highlighted);
  if (others.length <= 1) return tasks;
  const turns = interval ? Math.floor((sessionCount - 1) / interval) : 0;
  const shift = Math.max(turns % others.length, 0);
  return [
    ...tasks.filter(({ highlighted }) => highlighted),
    ...others.slice(shift),
    ...others.slice(0, shift),
  ];
}

/** Begins the key of every task that invites to refer a friend. */
export const REFER_A_FRIEND_TASK_CELL = 'refer-a-friend-task-cell';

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
  if (isLoading) return { status: 'loading' };
  if (activationChecklistTask) return { status: 'disabled' };
  const keys = tasks.map(({ key }) => key);
  const appears = Object.entries(REPORTED_TASKS).map(([property, prefix]) => [
    property,
    keys.some((key) => key.startsWith(prefix)),
  ]);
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
