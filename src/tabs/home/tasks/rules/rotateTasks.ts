import type { BalanceTask } from '../BalanceTask';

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
