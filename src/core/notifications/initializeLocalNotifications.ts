import type { NotificationData } from '@/platform/localNotifications/LocalNotifications';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { logger } from './notificationsLogger';

type LinkHandler = (link: string) => void;

let isReady = false;

export const areLocalNotificationsReady = () => isReady;

/** Lets the app raise notifications and follow their links, until what it gives back is called. */
export function initializeLocalNotifications(openLink: LinkHandler): (() => void) | undefined {
  try {
    const stopListening = systemNotifications.onPress((data) => handlePress(data, openLink));
    isReady = true;
    return () => {
      isReady = false;
      stopListening();
    };
  } catch (error) {
    logger.error('Failed to initialize local notifications:', { error });
    return undefined;
  }
}

function handlePress({ deepLink }: NotificationData = {}, openLink: LinkHandler) {
  if (typeof deepLink !== 'string') {
    logger.info('No valid deep link found in notification data');
    return;
  }
  logger.info('Push notification pressed');
  try {
    openLink(deepLink);
  } catch (error) {
    logger.error('Failed to trigger deep link navigation', { deepLink, error });
  }
}
