import { useIsPlusUser } from '@/core/bankingUser/useIsPlusUser';
import { baseLogger } from '@/core/logger/baseLogger';
import { useInitializeLocalNotifications } from '@/core/notifications/initializeLocalNotifications';
import { useCountSessions } from '@/core/session/sessionCount';
import { useBankingDeviceContactsSync } from '@/modules/vantuToVantu/contacts/useBankingDeviceContactsSync';
import { useSendOnboardingExperimentDataToAnalytics } from './useSendOnboardingExperimentDataToAnalytics';
import { useSetDatdogSampleRate } from './useSetDatdogSampleRate';

const logger = baseLogger.extend('Router');

/** What lives as long as the app, whichever root stack shows. */
export function BackgroundWork() {
  useSetDatdogSampleRate();
  useSendOnboardingExperimentDataToAnalytics();
  useInitializeLocalNotifications();
  useCountSessions();
  useBankingDeviceContactsSync({
    onPriorToAutomaticSync: () =>
      logger.info('Automatic contact syncing with server executing...', { team_tag: 'MONEY' }),
  });
  // Screens that open later find the answer at hand.
  useIsPlusUser({});
  return null;
}
