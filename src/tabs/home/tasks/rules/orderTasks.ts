import type { BalanceTask } from '../BalanceTask';

const LAST_RANK = 100;

/** Puts tasks in the order of the key prefixes; those that none fits stay as they are, behind. */
export function orderTasks(tasks: BalanceTask[], order: string[] = []): BalanceTask[] {
  const rankOf = ({ key }: BalanceTask) => {
    const rank = order.findIndex((prefix) => key.startsWith(prefix));
    return rank < 0 ? LAST_RANK : rank;
  };
  return [...tasks].sort((one, other) => rankOf(one) - rankOf(other));
}
