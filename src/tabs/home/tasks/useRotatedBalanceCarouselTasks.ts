/*
 * Reads the rotation interval from a string flag and passes it, with the session count from the
 * store, to the rotation of the given tasks; callers get the interval beside the rotated list.
 */
import { useStringFlag } from '@/core/flags/stringFlags';
import { getSessionCount } from '@/core/session/sessionCount';
import { useAppSelector } from '@/core/store/hooks';
import type { BalanceTask } from './BalanceTask';
import { readRotationInterval, rotateTasks } from './rules/rotateTasks';

export function useRotatedBalanceCarouselTasks(tasks: BalanceTask[]) {
  const rotationInterval = readRotationInterval(useStringFlag('user-can-view-task-rotation-logic'));
  const sessionCount = useAppSelector(getSessionCount);
  return {
    rotationInterval,
    rotatedTasks: rotateTasks(tasks, { interval: rotationInterval, sessionCount }),
  };
}
