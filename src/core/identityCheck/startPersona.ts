import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { standInUrl } from '@/core/settings/standInUrl';
import { resumeInquiry } from '@/platform/identityCheck/resumeInquiry';
import { IDV_ERROR_MESSAGES, IDVCancelledError, IDVFailedError } from './idvErrors';

const logger = baseLogger.extend('Persona Identity Verification Service');

export type PersonaInquiry = { inquiryID: string; sessionToken: string };

/** Lets the customer take the identity check that the back end has prepared; gives its status. */
export async function startPersona({ inquiryID, sessionToken }: PersonaInquiry): Promise<string> {
  const outcome = await resumeInquiry(
    { inquiryId: inquiryID, sessionToken },
    standInUrl(STAND_IN_PATHS.IDENTITY_CHECK),
  );
  switch (outcome.type) {
    case 'complete':
      logger.info('Inquiry completed successfully', { inquiryID });
      return outcome.status;
    case 'cancelled':
      logger.info('Inquiry canceled by user', { inquiryId: inquiryID });
      throw new IDVCancelledError(
        IDV_ERROR_MESSAGES.USER_CANCELED,
        inquiryID,
        outcome.sessionToken,
      );
    case 'error': {
      const error = new IDVFailedError(outcome.message ?? '');
      logger.error('Inquiry error', { error });
      throw error;
    }
  }
}
