import { useEffect } from 'react';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { followLink } from '@/core/links/linkRouter';
import { baseLogger } from '@/core/logger/baseLogger';
import { useUserManager } from '@/core/signIn/UserManager';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { NotificationData } from '@/platform/localNotifications/LocalNotifications';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { logger } from './logger';

type LinkHandler = (link: string) => void;

const startLogger = baseLogger.extend('Local Notification Initialization');

let isReady = false;

export const areLocalNotificationsReady = () => isReady;

/** Lets the app raise notifications and follow their links, until what it gives back is called. */
export function initializeLocalNotifications(openLink: LinkHandler): (() => void) | undefined {
  try {
    const stopListening = systemNotifications.onPress((data) => handlePress(data, openLink));
    isReady = true;
    logger.info('Local notifications initialized successfully');
    return () => {
      isReady = false;
      stopListening();
    };
  } catch (error) {
    logger.error('Failed to initialize local notifications:', { error });
    return undefined;
  }
}

function handlePress(data: NotificationData | undefined, openLink: LinkHandler) {
  if (!data) logger.warn('Notification event missing notification data');
  const deepLink = data?.deepLink;
  if (typeof deepLink !== 'string') {
    logger.info('No valid deep link found in notification data');
    return;
  }
  logger.info('Push notification pressed');
  try {
    openLink(deepLink);
    logger.info('Successfully triggered deep link navigation', { deepLink });
  } catch (error) {
    logger.error('Failed to trigger deep link navigation', { deepLink, error });
  }
}

/** Notifications work while a customer is in the app with all that signing in asks of them. */
export function useInitializeLocalNotifications() {
  const isOn = useBooleanFlag('local-notifications-enabled') === true;
  const { isBootstrapped } = useUserManager();
  const userId = useAppSelector(selectUserId);
  useEffect(() => {
    if (!isOn) startLogger.info('Local notifications disabled by feature flag');
    else if (!userId) {
      startLogger.info('No user ID available, skipping local notifications initialization');
    } else if (isBootstrapped) {
      const stop = initializeLocalNotifications(followLink);
      if (stop) startLogger.info('Local notification service initialization completed');
      else startLogger.error('Failed to initialize local notification service');
      return stop;
    }
  }, [isOn, isBootstrapped, userId]);
}
