import { DAY_IN_MS } from '@/core/time/timeConstants';

const ROTATION_MS = 5 * DAY_IN_MS;

/** Which of the bulletins has its turn: the next one after every five days. */
export function getBulletinActiveIndex(
  ids: readonly string[],
  firstViewedTime?: number,
): number | undefined {
  if (ids.length === 0 || firstViewedTime === undefined) return undefined;
  const elapsed = Math.max(Date.now() - firstViewedTime, 0);
  return Math.floor(elapsed / ROTATION_MS) % ids.length;
}
