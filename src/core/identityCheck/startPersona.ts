import { useState } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { openAppSettings } from '@/core/device/openAppSettings';
import { useAskToTryAgain } from '@/core/dialogs/useAskToTryAgain';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { usePageSignal } from '@/core/hooks/usePageSignal';
import { baseLogger } from '@/core/logger/baseLogger';
import { playedPartnerUrl } from '@/core/settings/environment';
import { stayDuring } from '@/core/signIn/unfinishedSignUp';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CameraRefusedError } from '@/platform/identityCheck/inquiry';
import { canResumeInquiry, resumeInquiry } from '@/platform/identityCheck/resumeInquiry';
import {
  IDV_ERROR_MESSAGES,
  IDVCancelledError,
  IDVFailedError,
  isIDVCancelledError,
  isIDVFailedError,
} from './idvErrors';
import { useStartIdentityVerificationMutation } from './stepUpDecisions';
import '@/core/dialogs/strings';
import './strings';

const logger = baseLogger.extend('Persona Identity Verification Service');

/** Only our own builds know one, and only when started to talk to it in place of every back end. */
const standInAddress = () => playedPartnerUrl(STAND_IN_PATHS.IDENTITY_CHECK);

/** Whether an identity check can be taken here, or only in the app on a phone. */
export const canCheckIdentity = () => canResumeInquiry(standInAddress());

export type PersonaInquiry = { inquiryID: string; sessionToken: string };

/** Lets the customer take the identity check that the back end has prepared; gives its status. */
export async function startPersona(
  { inquiryID, sessionToken }: PersonaInquiry,
  signal?: AbortSignal,
): Promise<string> {
  const inquiry = { inquiryId: inquiryID, sessionToken };
  const outcome = await stayDuring(resumeInquiry(inquiry, standInAddress(), signal));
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

/** Gives a function that says why a check didn't begin, and tells whether the customer tries again. */
function useExplainFailure() {
  const askToTryAgain = useAskToTryAgain();
  const { showDialog } = useSpeedBumpDialog();
  const leadToSettings = () =>
    new Promise<boolean>((resolve) => {
      const leave = () => resolve(false);
      const openSettings = () => {
        openAppSettings();
        leave();
      };
      showDialog({
        header: templateTs1('tamloCameraDeniedHeader'),
        primaryBody: templateTs1('identityCheckCameraDenied'),
        primaryButton: { text: templateTs1('openSettings'), onPress: openSettings },
        secondaryButton: { text: templateTs1('cancel'), onPress: leave },
        onCloseButton: leave,
      });
    });
  return (error: unknown) => {
    if (error instanceof CameraRefusedError) return leadToSettings();
    logger.error('The identity check can’t be reached', { error });
    return askToTryAgain({
      header: templateTs1('identityCheckUnreachedHeader'),
      body: templateTs1('identityCheckUnreachedBody'),
    });
  };
}

/** Gives the same for a page, which says why the check doesn't come. */
function useStartPersona(setInProgress?: (isInProgress: boolean) => void) {
  const explainFailure = useExplainFailure();
  return async (inquiry: PersonaInquiry, signal?: AbortSignal): Promise<string> => {
    for (;;) {
      let failure: unknown;
      setInProgress?.(true);
      try {
        return await startPersona(inquiry, signal);
      } catch (error) {
        if (isIDVCancelledError(error) || isIDVFailedError(error)) throw error;
        failure = error;
      } finally {
        setInProgress?.(false);
      }
      if (signal?.aborted || !(await explainFailure(failure))) {
        throw new IDVCancelledError(IDV_ERROR_MESSAGES.USER_CANCELED, inquiry.inquiryID);
      }
    }
  };
}

/** Gives a function that has the customer's identity checked for a decision of the risk service. */
export function useStartIDVFlow() {
  const [start, { isLoading }] = useStartIdentityVerificationMutation();
  const startPersona = useStartPersona();
  const startIDVFlow = async (decisionId: string, signal?: AbortSignal) => {
    const reply = await start({ decision_id: decisionId }).unwrap();
    const { persona_inquiry_id: inquiryID, persona_session_token: sessionToken } = reply;
    return startPersona({ inquiryID, sessionToken }, signal);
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
  const startPersona = useStartPersona(setInProgress);
  const getPageSignal = usePageSignal();

  /** Gives the check's status, or nothing when there are no credentials to start one with. */
  const startPersonaIdentityInquiry = async (
    given?: PersonaCredentials,
  ): Promise<string | undefined> => {
    const credentials = given ?? (await getPersonaCredentials?.());
    if (!credentials?.personaInquiryId || !credentials.personaSessionToken) return undefined;
    const { personaInquiryId: inquiryID, personaSessionToken: sessionToken } = credentials;
    return startPersona({ inquiryID, sessionToken }, getPageSignal());
  };

  return {
    isPersonaInquiryInProgress,
    isLoading: isLoadingCredentials || isPersonaInquiryInProgress,
    startPersonaIdentityInquiry,
  };
}
