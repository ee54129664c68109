/*
 * Runs the identity check of a passcode reset and reports its end to the back end, whose reply
 * decides the next screen. The hook supplies the step-up screen with the decision to check, a way
 * to start the check and handlers for its outcome. Success and failure both lead to goOn, which
 * submits the decision; only a cancelled check stops short of that. A ref remembers a passed check
 * across retries.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useRef, useState } from 'react';
import { isIDVCancelledError } from '@/core/identityCheck/idvErrors';
import { StepUpScreen } from '@/core/identityCheck/StepUpScreen';
import { useStartIDVFlow } from '@/core/identityCheck/startPersona';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePasscodeReset } from '@/domain/onboarding/signUp/usePasscodeReset';
import type { SignInRoutes } from '../routes';
import type { useSignInNavigation } from '../useSignInNavigation';
import './strings';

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
  // Switched by usePasscodeReset while it works, and only passed on to the screen here.
  const [loading, setIsLoading] = useState(false);
  const [startIDVFlow] = useStartIDVFlow();
  // A ref, as nothing drawn depends on it and startIDVFlow must read the value of the moment it is
  // called.
  const isPassed = useRef(false);
  const dispatch = useAppDispatch();
  const reset = usePasscodeReset({ navigation, setIsLoading });

  /** The service knows what came of the check, also where the app has lost track of it. */
  const goOn = async () => {
    try {
      const answer = { decision_id: decisionId, type: 'IDENTITY_VERIFICATION' } as const;
      const step = await reset.submitPasscodeResetStepUp(answer);
      // The same status can mean two things. With decision A open, a reply naming A says that it
      // is still undecided; one naming B says that a new check is wanted, so the customer is moved
      // on to B and told that the last one failed.
      const isAskedAgain = step.status === 'IDENTITY_VERIFICATION';
      // Nothing is decided yet, so the same check may go on.
      if (isAskedAgain && step.decision_id === decisionId) return reset.navigateOnStatus();
      reset.navigateOnStatus(step);
      if (isAskedAgain) {
        dispatch(
          showErrorModal({
            headerText: templateTs1('passcodeResetIdentityFailedHeader'),
            subheaderText: templateTs1('passcodeResetIdentityFailedBody'),
          }),
        );
      }
    } catch (error) {
      logger.error('Unable to go on after the identity check for a new passcode', { error });
      // Reached when submitting or navigating fails. The passed mark stays set, so starting again
      // gives true at once without a second check.
      reset.explainFailedStep(error);
    }
  };

  return {
    decisionId,
    loading,
    // Whoever has passed needn't do it again where only the reply got lost.
    startIDVFlow: async (id: string, signal?: AbortSignal) =>
      isPassed.current || startIDVFlow(id, signal),
    // The mark is set before goOn, so it already holds if the submission fails.
    onSuccess: () => {
      isPassed.current = true;
      void goOn();
    },
    onError: (error: unknown) => {
      // Leaving by choice is no failure: it is logged as information, nothing is submitted, and
      // the decision stays as it was.
      if (isIDVCancelledError(error)) {
        logger.info('The customer left the identity check', { inquiryId: error.inquiryId });
        return;
      }
      logger.error('Unable to verify the identity for a new passcode', { error });
      void goOn();
    },
  };
}
