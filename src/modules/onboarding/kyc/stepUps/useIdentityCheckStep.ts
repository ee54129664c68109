import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import {
  IDVInvalidResponseError,
  isIDVCancelledError,
  isIDVFailedError,
} from '@/core/identityCheck/idvErrors';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useApplicant } from '@/domain/onboarding/answers/useApplicant';
import { usePostIDVDecisioningPoll } from '@/domain/onboarding/submission/postIdvDecisioning';
import { useIdentityVerification } from '@/domain/onboarding/useIdentityVerification';
import { useStepColors } from '../useStepColors';

const logger = baseLogger.extend('OnboardingIdentityVerificationStepUpScreen');

/** Has the applicant's identity checked, and shows what is decided then. */
export function useIdentityCheckStep() {
  const dispatch = useAppDispatch();
  const getApplicant = useApplicant();
  const { isLoading, startIdentityVerificationFlow } = useIdentityVerification();
  const showDecision = usePostIDVDecisioningPoll();
  const explain = useCheckDialog();
  const runOneAtATime = useOneAtATime();
  useLoader({ isLoading, variant: 'transparent' });

  const verify = async () => {
    try {
      const status = await startIdentityVerificationFlow();
      if (status === undefined) throw new IDVInvalidResponseError('No identity check to start');
      await showDecision(getApplicant().application_id);
    } catch (error) {
      if (isIDVCancelledError(error)) {
        logger.info('Identity verification was canceled by the user');
        explain('cancelled', start);
        return;
      }
      logger.error('Identity verification failed', { error });
      if (isIDVFailedError(error)) explain('failed', start);
      // A refused request has been told already.
      else if (error instanceof Error) dispatch(showErrorModal());
    }
  };
  const start = () => runOneAtATime(verify);
  return { start, isLoading };
}

/** Says why there is no decision yet, and offers another try. */
function useCheckDialog() {
  const { showDialog } = useSpeedBumpDialog();
  const { productColor } = useStepColors();
  return (outcome: 'cancelled' | 'failed', tryAgain: () => void) =>
    showDialog({
      product: productColor,
      header:
        outcome === 'cancelled'
          ? templateTs1('onboardingIdentityCheckCancelledHeader')
          : templateTs1('onboardingIdentityCheckFailedHeader'),
      primaryBody:
        outcome === 'cancelled'
          ? templateTs1('onboardingIdentityCheckCancelledBody')
          : templateTs1('onboardingIdentityCheckFailedBody'),
      primaryButton: { text: templateTs1('onboardingTryAgain'), onPress: tryAgain },
      secondaryButton: { text: templateTs1('onboardingNotNow'), onPress: () => {} },
    });
}
