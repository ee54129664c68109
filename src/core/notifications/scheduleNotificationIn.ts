import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { DAY_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { createUuid } from '@/platform/createUuid';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { areLocalNotificationsReady, logger } from './initializeLocalNotifications';
import { isUserAllowedLocalNotifications } from './isUserAllowedLocalNotifications';

const DEFAULT_DELAY_SECONDS = 5;

let lastRequest: Promise<unknown> = Promise.resolve();

/** Gives the notification's id, or null when it was refused or failed. */
export function scheduleNotificationIn(
  seconds: number,
  title: string,
  body: string,
  groupId: string,
  deepLink: string,
): Promise<string | null> {
  const userId = selectUserId(vantuStore.store.getState());
  const schedule = async () => {
    const time = Date.now() + (seconds || DEFAULT_DELAY_SECONDS) * ONE_SEC_IN_MS;
    const refusal = await findRefusal(userId, time);
    if (refusal) {
      logger.info(refusal, { groupId });
      return null;
    }
    const id = `${groupId}.${createUuid()}`;
    const data = { deepLink, customId: id };
    const systemId = await systemNotifications.schedule({ id, title, body, data, time });
    await recordNotificationTime(userId, { time, notificationId: id });
    logger.info('Push notification scheduled');
    return systemId;
  };
  // One after the other: of two at once, neither would know of the other.
  const request = lastRequest.then(schedule).catch((error) => {
    logger.error('Failed to schedule notification:', { error });
    return null;
  });
  lastRequest = request;
  return request;
}

const MAX_PENDING = 5;

async function findRefusal(userId: string, time: number): Promise<string | undefined> {
  if (!areLocalNotificationsReady() || !userId) {
    return 'Notifications not initialized. Call initializeNotifications() first.';
  }
  if (isInQuietHours(new Date())) return 'Notification blocked - in quiet hours (9pm - 8:15am)';
  if ((await systemNotifications.countPending()) >= MAX_PENDING) {
    return 'Cannot schedule notification - maximum number of scheduled notifications reached';
  }
  if (!(await checkNotificationAvailability(userId, time))) {
    return 'Cannot schedule notification - blocked by availability check or priority conflict';
  }
  // Last, as the only one that asks the back end.
  if (!(await isUserAllowedLocalNotifications(userId))) {
    return 'Cannot schedule notification - user permissions not granted';
  }
  return undefined;
}

const QUIET_FROM = 21 * 60;
const QUIET_UNTIL = 8 * 60 + 15;

/** From 9 pm until 8:15 am by the device's clock. */
export function isInQuietHours(time: Date): boolean {
  const minutes = time.getHours() * 60 + time.getMinutes();
  return minutes >= QUIET_FROM || minutes < QUIET_UNTIL;
}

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
