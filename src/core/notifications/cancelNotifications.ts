import { selectUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { logger } from './logger';
import { forgetNotificationTimes } from './notificationTimes';

let last: Promise<unknown> = Promise.resolve();

/** One after the other: of two at once, neither would know what the other does. */
export function inTurn<T>(task: () => Promise<T>): Promise<T> {
  const turn = last.then(task);
  last = turn.catch(() => {});
  return turn;
}

/** Takes back what is still pending of them, which then holds back no others. */
export async function cancel(userId: string, ids: string[]): Promise<void> {
  if (ids.length === 0) return;
  try {
    const pending = await systemNotifications.getPending();
    const cancelled = ids.filter((id) => pending.includes(id));
    for (const notificationId of cancelled) {
      await systemNotifications.cancel(notificationId);
      logger.info('Push notification cancelled', { notificationId });
    }
    await forgetNotificationTimes(userId, cancelled);
  } catch (error) {
    logger.error('Failed to cancel notification:', { error });
  }
}

export const cancelNotification = (id: string) => cancelThose((pendingId) => pendingId === id);

export const cancelGroupNotifications = (groupId: string) =>
  cancelThose((id) => id.startsWith(`${groupId}.`));

export const cancelAllNotifications = () => cancelThose(() => true);

function cancelThose(isMeant: (id: string) => boolean): Promise<void> {
  const userId = selectUserId(vantuStore.store.getState());
  return inTurn(async () => {
    const pending = await systemNotifications.getPending().catch((error) => {
      logger.error('Failed to get scheduled notifications:', { error });
      return [];
    });
    await cancel(userId, pending.filter(isMeant));
  });
}
