import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { logger } from './notificationsLogger';

/** When a notification shows or showed, in milliseconds since the epoch. */
type NotificationTimeRecord = { time: number; notificationId: string };

const keyOf = (userId: string) => `${userId}:LOCAL_NOTIFICATIONS_RECORD`;

/** What is older than a day holds nothing back any more. */
async function getNotificationTimes(userId: string): Promise<NotificationTimeRecord[]> {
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
  const records = await getNotificationTimes(userId);
  await setItemInAsyncStorage(keyOf(userId), JSON.stringify([...records, record]));
}

/** A customer's notifications lie at least a day apart. */
export async function checkNotificationAvailability(userId: string, newTime: number) {
  const records = await getNotificationTimes(userId);
  return records.every(({ time }) => Math.abs(newTime - time) >= DAY_IN_MS);
}
