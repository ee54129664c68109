import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { createUuid } from '@/platform/createUuid';
import type { NotificationData } from '@/platform/localNotifications/LocalNotifications';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { cancel, inTurn } from './cancelNotifications';
import { areLocalNotificationsReady } from './initializeLocalNotifications';
import { isUserAllowedLocalNotifications } from './isUserAllowedLocalNotifications';
import { logger } from './logger';
import { findDisplaced, getNotificationPriority, isInQuietHours } from './notificationRules';
import { getNotificationTimes, recordNotificationTime } from './notificationTimes';

export type LocalNotificationOptions = {
  /** Comes back with a press. */
  data?: NotificationData;
  ignoreQuietHours?: boolean;
  /** Neither waits for others nor holds them back. */
  ignoreAvailabilityCheck?: boolean;
};

type NotificationRequest = LocalNotificationOptions & {
  groupId: string;
  title: string;
  body: string;
  deepLink?: string;
  /** Milliseconds since the epoch; without it the notification shows now. */
  time?: number;
};

/** Shows a notification now. Like the others it gives the system's id, or null when it was refused. */
export const sendNotification = (
  title: string,
  body: string,
  groupId: string,
  deepLink?: string,
  options?: LocalNotificationOptions,
) => raise({ ...options, title, body, groupId, deepLink });

export const scheduleNotificationAt = (
  time: Date | number,
  title: string,
  body: string,
  groupId: string,
  deepLink?: string,
  options?: LocalNotificationOptions,
) => raise({ ...options, title, body, groupId, deepLink, time: Number(time) });

const DEFAULT_DELAY_SECONDS = 5;

export const scheduleNotificationIn = (
  seconds: number,
  title: string,
  body: string,
  groupId: string,
  deepLink?: string,
) => {
  const time = Date.now() + (seconds || DEFAULT_DELAY_SECONDS) * ONE_SEC_IN_MS;
  return scheduleNotificationAt(time, title, body, groupId, deepLink);
};

function raise(request: NotificationRequest): Promise<string | null> {
  const userId = selectUserId(vantuStore.store.getState());
  return inTurn(async () => {
    const { refusal, makingWay = [] } = await decide(userId, request);
    if (refusal) {
      const [level, message] = refusal;
      logger[level](message, { groupId: request.groupId });
      return null;
    }
    const systemId = await hand(userId, request);
    // Only now that the new one is certain: else both could be lost.
    if (makingWay.length > 0) logger.info(CONFLICT_RESOLVED, { makingWay });
    await cancel(userId, makingWay);
    return systemId;
  }).catch((error) => {
    logger.error(`Failed to ${verbFor(request)} notification:`, { error });
    return null;
  });
}

const CONFLICT_RESOLVED =
  'Resolving notification conflict - cancelling lower priority notification';

const verbFor = ({ time }: NotificationRequest) => (time === undefined ? 'send' : 'schedule');

type Decision = {
  refusal?: [level: 'info' | 'warn', message: string];
  /** The ids of pending notifications that give way. */
  makingWay?: string[];
};

const MAX_PENDING = 5;

async function decide(userId: string, request: NotificationRequest): Promise<Decision> {
  const { time, groupId, ignoreQuietHours, ignoreAvailabilityCheck } = request;
  const showsAt = time ?? Date.now();
  const cannot = (reason: string): Decision => ({
    refusal: ['warn', `Cannot ${verbFor(request)} notification - ${reason}`],
  });
  if (!areLocalNotificationsReady() || !userId) {
    const message = 'Notifications not initialized. Call initializeNotifications() first.';
    return { refusal: ['warn', message] };
  }
  if (!ignoreQuietHours && isInQuietHours(showsAt)) {
    const when = time === undefined ? 'currently in' : 'in';
    return { refusal: ['info', `Notification blocked - ${when} quiet hours (9pm - 8:15am)`] };
  }
  if (time !== undefined && (await systemNotifications.getPending()).length >= MAX_PENDING) {
    return cannot('maximum number of scheduled notifications reached');
  }
  const asked = { time: showsAt, priority: getNotificationPriority(groupId) };
  const displaced = ignoreAvailabilityCheck
    ? []
    : findDisplaced(await getNotificationTimes(userId), asked);
  if (!displaced) return cannot('blocked by availability check or priority conflict');
  // Last, as the only one that asks the back end.
  if (!(await isUserAllowedLocalNotifications(userId))) {
    return cannot('user permissions not granted');
  }
  return { makingWay: displaced.map(({ notificationId }) => notificationId) };
}

async function hand(userId: string, request: NotificationRequest) {
  const { groupId, title, body, deepLink, time, ignoreAvailabilityCheck } = request;
  const id = `${groupId}.${createUuid()}`;
  const data = { ...request.data, ...(deepLink && { deepLink }), customId: id };
  const systemId = await systemNotifications.schedule({ id, title, body, data, time });
  if (!ignoreAvailabilityCheck) {
    await recordNotificationTime(userId, { time: time ?? Date.now(), notificationId: id });
  }
  logger.info(`Push notification ${time === undefined ? 'sent' : 'scheduled'}`);
  return systemId;
}
