import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { isIDVCancelledError } from '@/core/identityCheck/idvErrors';
import { StepUpScreen } from '@/core/identityCheck/StepUpScreen';
import { useStartIDVFlow } from '@/core/identityCheck/startPersona';
import { baseLogger } from '@/core/logger/baseLogger';
import { usePasscodeReset } from '@/domain/onboarding/signUp/usePasscodeReset';
import type { SignInRoutes } from '../routes';
import type { useSignInNavigation } from '../useSignInNavigation';

const logger = baseLogger.extend('PasscodeReset');

type Props = NativeStackScreenProps<SignInRoutes, 'PasscodeResetStartIdentityVerification'>;

/** Proves who the customer is by their papers and face. */
export const PasscodeResetStartIdentityVerificationScreen = ({ route, navigation }: Props) => (
  <StepUpScreen
    {...useIdentityStep({ decisionId: route.params.decisionId, navigation })}
    onClose={navigation.goBack}
  />
);

interface Options {
  decisionId: string;
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch'>;
}

function useIdentityStep({ decisionId, navigation }: Options) {
  const [loading, setIsLoading] = useState(false);
  const [startIDVFlow] = useStartIDVFlow();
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
    startIDVFlow,
    onSuccess: () => {
      const answer = { decision_id: decisionId, type: 'IDENTITY_VERIFICATION' } as const;
      submitPasscodeResetStepUp(answer).then(navigateOnStatus).catch(fail);
    },
    onError: fail,
  };
}
