import { useState } from 'react';
import { isIDVCancelledError } from '@/core/identityCheck/idvErrors';
import { startPersona } from '@/core/identityCheck/startPersona';
import { baseLogger } from '@/core/logger/baseLogger';
import { useStartIdentityVerificationMutation } from '@/core/risk/stepUpDecisions';
import type { useSignInNavigation } from '../hooks/useSignInNavigation';
import { usePasscodeReset } from './usePasscodeReset';

const logger = baseLogger.extend('PasscodeReset');

interface Options {
  decisionId: string;
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch'>;
}

export function useIdentityStep({ decisionId, navigation }: Options) {
  const [loading, setIsLoading] = useState(false);
  const [start] = useStartIdentityVerificationMutation();
  const { navigateOnStatus, submitPasscodeResetStepUp } = usePasscodeReset({
    navigation,
    setIsLoading,
  });

  const fail = (error: unknown) => {
    if (isIDVCancelledError(error)) {
      logger.info('The customer left the identity check', { inquiryId: error.inquiryId });
      return;
    }
    logger.error('Unable to verify the identity for a new passcode', { error });
    navigateOnStatus();
  };

  return {
    decisionId,
    loading,
    startIDVFlow: async (decision_id: string) => {
      const reply = await start({ decision_id }).unwrap();
      await startPersona({
        inquiryID: reply.persona_inquiry_id,
        sessionToken: reply.persona_session_token,
      });
    },
    onSuccess: () => {
      const answer = { decision_id: decisionId, type: 'IDENTITY_VERIFICATION' } as const;
      submitPasscodeResetStepUp(answer).then(navigateOnStatus).catch(fail);
    },
    onError: fail,
  };
}
