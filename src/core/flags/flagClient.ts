import { createContext } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { afterFirstScreen } from '@/core/navigation/firstScreen';
import { standInUrl } from '@/core/settings/environment';
import { neededInBrowsers, neededOnPhones } from '@/core/settings/settings';
import { retryAsync } from '@/core/time/retryAsync';
import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';
import { createFlagClient } from './createFlagClient';

const logger = baseLogger.extend('LD FeatureFlags Context');

const standIn = standInUrl(STAND_IN_PATHS.FLAGS);
const key =
  process.env.EXPO_OS === 'web'
    ? neededInBrowsers.LAUNCHDARKLY_CLIENT_SIDE_ID
    : neededOnPhones.LAUNCHDARKLY_MOBILE_KEY;

/** The service's own client is too heavy to start the app with. */
async function loadService() {
  await afterFirstScreen();
  const { openFlagSession } = await retryAsync({
    fn: () => import('@/platform/flags/openFlagSession'),
    maxRetryCount: Number.POSITIVE_INFINITY,
    delayInMs: FIVE_SEC_IN_MS,
  });
  return openFlagSession.bind(undefined, standIn ? { key: 'stand-in', standIn } : { key });
}

/** The one flag client of the app. */
export const flagClient =
  standIn || key
    ? createFlagClient(loadService)
    : createDefaultsFlagClient(() =>
        logger.warn('This build has no flag service; every flag keeps its default'),
      );

/** The client that the flag hooks read. */
export const FlagClientContext = createContext(flagClient);
