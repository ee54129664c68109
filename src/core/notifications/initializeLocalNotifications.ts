import { useEffect } from 'react';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { followLink } from '@/core/links/linkRouter';
import { useUserManager } from '@/core/signIn/UserManager';
import type { NotificationData } from '@/platform/localNotifications/LocalNotifications';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { logger } from './logger';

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

/** Notifications work while a customer is in the app with all that signing in asks of them. */
export function useInitializeLocalNotifications() {
  const isOn = useBooleanFlag('local-notifications-enabled') === true;
  const { isBootstrapped } = useUserManager();
  useEffect(() => {
    if (isOn && isBootstrapped) return initializeLocalNotifications(followLink);
  }, [isOn, isBootstrapped]);
}
