import type { ProductName } from 'vantu-ui/theme/productNames';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { isIDVCancelledError, isIDVFailedError } from '@/core/identityCheck/idvErrors';
import type { PersonaCredentials } from '@/core/identityCheck/startPersona';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainUndecided } from '@/domain/onboarding/submission/applicationInDoubt';
import { useIdentityVerification } from '@/domain/onboarding/useIdentityVerification';
import '../strings';

const logger = baseLogger.extend('OnboardingIdentityVerificationStepUpScreen');

interface Options {
  product: ProductName;
  /** The check that the application came with. Otherwise the back end is asked for one. */
  credentials?: PersonaCredentials;
  /**
   * The check is behind the applicant: what is decided now is to be shown. It may have been taken earlier, when the
   * decision took too long.
   */
  onChecked: () => Promise<unknown>;
}

/** Has an applicant's identity checked. Whoever breaks it off stays, and can start again. */
export function useIdentityCheck({ product, credentials, onChecked }: Options) {
  const dispatch = useAppDispatch();
  const { isLoading, startIdentityVerificationFlow } = useIdentityVerification();
  const explain = useCheckDialog(product);
  const runOneAtATime = useOneAtATime();
  useLoader({ isLoading, variant: 'transparent' });

  const verify = async () => {
    try {
      await startIdentityVerificationFlow(credentials);
      await onChecked();
    } catch (error) {
      if (isIDVCancelledError(error)) {
        logger.info('Identity verification was canceled by the user');
        explain('cancelled', start);
        return;
      }
      logger.error('Identity verification failed', { error });
      if (isIDVFailedError(error)) explain('failed', start);
      else if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION') {
        dispatch(showErrorModal({ ...explainUndecided(), product }));
      }
      // A refused request has been told already.
      else if (error instanceof Error) dispatch(showErrorModal());
    }
  };
  const start = () => runOneAtATime(verify);
  return { start, isLoading };
}

/** Says why there is no decision yet, and offers another try. */
function useCheckDialog(product: ProductName) {
  const { showDialog } = useSpeedBumpDialog();
  return (outcome: 'cancelled' | 'failed', tryAgain: () => void) =>
    showDialog({
      product,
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
