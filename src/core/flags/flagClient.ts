import { createContext } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { standInUrl } from '@/core/settings/environment';
import { noteStandInTime } from '@/core/time/backEndTime';
import { createHttpFlagClient } from '@/platform/flags/createHttpFlagClient';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';

const logger = baseLogger.extend('LD FeatureFlags Context');
const standIn = standInUrl(STAND_IN_PATHS.FLAGS);

/** The one flag client of the app. */
export const flagClient = standIn
  ? createHttpFlagClient(standIn, noteStandInTime)
  : createDefaultsFlagClient(() =>
      logger.warn('This build has no flag service; every flag keeps its default'),
    );

/** The client that the flag hooks read. */
export const FlagClientContext = createContext(flagClient);
