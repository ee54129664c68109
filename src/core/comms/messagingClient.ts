import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { standInUrl } from '@/core/settings/environment';
import { createStandInMessagingClient } from '@/platform/messaging/createStandInMessagingClient';
import { createAbsentMessagingClient } from '@/platform/messaging/MessagingClient';

const standIn = standInUrl(STAND_IN_PATHS.MESSAGING);

export const logger = baseLogger.extend('BRAZE');

/** The one client of the messaging service. */
export const messagingClient = standIn
  ? createStandInMessagingClient(standIn)
  : createAbsentMessagingClient(() =>
      logger.warn('This build has no messaging service: no content cards and no push groups'),
    );
