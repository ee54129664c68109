import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { createUuid } from '@/platform/uuid/createUuid';
import { areLocalNotificationsReady } from './initializeLocalNotifications';
import { isInQuietHours } from './isInQuietHours';
import { isUserAllowedLocalNotifications } from './isUserAllowedLocalNotifications';
import { logger } from './notificationsLogger';
import { checkNotificationAvailability, recordNotificationTime } from './notificationTimes';

const MAX_PENDING = 5;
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
