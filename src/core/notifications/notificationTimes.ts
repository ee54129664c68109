import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { logger } from './logger';

/** When a notification shows or showed, in milliseconds since the epoch. */
export type NotificationTimeRecord = { time: number; notificationId: string };

const keyOf = (userId: string) => `${userId}:LOCAL_NOTIFICATIONS_RECORD`;

/**
 * What was raised for a customer, read from the device each time: a copy in memory could end up
 * under the next one who signs in. What is older than a day holds nothing back any more.
 */
export async function getNotificationTimes(userId: string): Promise<NotificationTimeRecord[]> {
  try {
    const stored = await getItemFromAsyncStorage(keyOf(userId));
    const records: NotificationTimeRecord[] = JSON.parse(stored ?? '[]');
    return records.filter(({ time }) => Date.now() - time < DAY_IN_MS);
  } catch (error) {
    logger.error('Failed to get notification times:', { error });
    return [];
  }
}

export async function recordNotificationTime(userId: string, record: NotificationTimeRecord) {
  await save(userId, [...(await getNotificationTimes(userId)), record]);
}

export async function forgetNotificationTimes(userId: string, ids: string[]) {
  const records = await getNotificationTimes(userId);
  const kept = records.filter(({ notificationId }) => !ids.includes(notificationId));
  if (kept.length < records.length) await save(userId, kept);
}

export const clearNotificationTimes = (userId: string) => deleteItemFromAsyncStorage(keyOf(userId));

const save = (userId: string, records: NotificationTimeRecord[]) =>
  setItemInAsyncStorage(keyOf(userId), JSON.stringify(records), { throwError: true }).catch(
    (error) => logger.error('Failed to save notification times:', { error }),
  );
