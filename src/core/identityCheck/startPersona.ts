import { useState } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger } from '@/core/logger/baseLogger';
import { playedPartnerUrl } from '@/core/settings/environment';
import { canResumeInquiry, resumeInquiry } from '@/platform/identityCheck/resumeInquiry';
import { IDV_ERROR_MESSAGES, IDVCancelledError, IDVFailedError } from './idvErrors';
import { useStartIdentityVerificationMutation } from './stepUpDecisions';

const logger = baseLogger.extend('Persona Identity Verification Service');

/** Only our own builds know one, and only when started to talk to it in place of every back end. */
const standInAddress = () => playedPartnerUrl(STAND_IN_PATHS.IDENTITY_CHECK);

/** Whether an identity check can be taken here, or only in the app on a phone. */
export const canCheckIdentity = () => canResumeInquiry(standInAddress());

export type PersonaInquiry = { inquiryID: string; sessionToken: string };

/** Lets the customer take the identity check that the back end has prepared; gives its status. */
export async function startPersona({ inquiryID, sessionToken }: PersonaInquiry): Promise<string> {
  const outcome = await resumeInquiry({ inquiryId: inquiryID, sessionToken }, standInAddress());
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

/** Gives a function that has the customer's identity checked for a decision of the risk service. */
export function useStartIDVFlow() {
  const [start, { isLoading }] = useStartIdentityVerificationMutation();
  const startIDVFlow = async (decisionId: string) => {
    const reply = await start({ decision_id: decisionId }).unwrap();
    return startPersona({
      inquiryID: reply.persona_inquiry_id,
      sessionToken: reply.persona_session_token,
    });
  };
  return [startIDVFlow, { isLoading }] as const;
}

/** Lets this device take part in an identity check that the back end has prepared. */
export type PersonaCredentials = { personaInquiryId: string; personaSessionToken: string };

type Options = {
  getPersonaCredentials?: () => Promise<PersonaCredentials | undefined>;
  /** The request for the credentials is running. */
  isLoadingCredentials?: boolean;
};

/** Runs identity checks for a screen that has, or can get, their credentials. */
export function usePersonaIdentityInquiry(options: Options = {}) {
  const { getPersonaCredentials, isLoadingCredentials = false } = options;
  const [isPersonaInquiryInProgress, setInProgress] = useState(false);

  /** Gives the check's status, or nothing when there are no credentials to start one with. */
  const startPersonaIdentityInquiry = async (
    given?: PersonaCredentials,
  ): Promise<string | undefined> => {
    const credentials = given ?? (await getPersonaCredentials?.());
    if (!credentials?.personaInquiryId || !credentials.personaSessionToken) return undefined;
    setInProgress(true);
    return startPersona({
      inquiryID: credentials.personaInquiryId,
      sessionToken: credentials.personaSessionToken,
    }).finally(() => setInProgress(false));
  };

  return {
    isPersonaInquiryInProgress,
    isLoading: isLoadingCredentials || isPersonaInquiryInProgress,
    startPersonaIdentityInquiry,
  };
}
