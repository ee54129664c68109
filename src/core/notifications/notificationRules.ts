import { DAY_IN_MS } from '@/core/time/timeConstants';
import { logger } from './logger';
import type { NotificationTimeRecord } from './notificationTimes';

const QUIET_FROM = 21 * 60;
const QUIET_UNTIL = 8 * 60 + 15;

/** From 9 pm until 8:15 am by the device's clock. */
export function isInQuietHours(time: number): boolean {
  const date = new Date(time);
  const minutes = date.getHours() * 60 + date.getMinutes();
  return minutes >= QUIET_FROM || minutes < QUIET_UNTIL;
}

/** The higher goes first. A group that isn't listed gives way to all others. */
const PRIORITIES: Record<string, number> = { 'upside-rewards': 1 };

export const getNotificationPriority = (groupId: string) => PRIORITIES[groupId] ?? 0;

const groupOf = ({ notificationId }: NotificationTimeRecord) =>
  notificationId.split('.', 1)[0] ?? '';

type Asked = { time: number; priority: number };

/**
 * Notifications lie at least a day apart. Gives the pending ones that make way for a more important
 * one, or nothing when one of those nearby stays.
 */
export function findDisplaced(
  records: NotificationTimeRecord[],
  asked: Asked,
): NotificationTimeRecord[] | undefined {
  const nearby = records.filter(({ time }) => Math.abs(asked.time - time) < DAY_IN_MS);
  const canMakeWay = (record: NotificationTimeRecord) =>
    record.time > Date.now() && getNotificationPriority(groupOf(record)) < asked.priority;
  const staying = nearby.find((record) => !canMakeWay(record));
  if (!staying) return nearby;
  const reason =
    staying.time > Date.now()
      ? 'existing notification has higher priority'
      : 'too close to already sent notification';
  logger.info(`Notification blocked - ${reason}`, { newTime: asked.time, existing: staying });
  return undefined;
}
