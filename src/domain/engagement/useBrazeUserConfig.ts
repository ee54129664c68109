import { useEffect } from 'react';
import { logger, messagingClient } from '@/core/comms/messagingClient';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

export const BRAZE_CUSTOM_ATTRIBUTE_TIMEZONE = 'timezone';

/** Tells the messaging service who is signed in, and lets it reach them. */
export function useBrazeUserConfig() {
  const userId = useAppSelector(selectUserId);
  useEffect(() => {
    if (!userId) return;
    messagingClient.changeUser(userId);
    messagingClient.setAttribute(BRAZE_CUSTOM_ATTRIBUTE_TIMEZONE, getTimeZoneName());
    messagingClient
      .subscribeToPush()
      .catch((error) => logger.warn('Push subscription failed', { error }));
    return messagingClient.showInAppMessages(() => logger.debug('Braze in-app message received.'));
  }, [userId]);
}
