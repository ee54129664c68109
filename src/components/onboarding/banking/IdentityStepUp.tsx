import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { PollingError } from '@/core/polling/PollingError';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePollForApplicationDecisioning } from '@/domain/onboarding/decisions';
import { explainUndecided } from '@/domain/onboarding/submission/applicationInDoubt';
import { IdentityVerificationTemplate } from '../IdentityVerificationTemplate';
import { useIdentityCheck } from '../stepUps/useIdentityCheck';
import './strings';

const logger = baseLogger.extend('Onboarding');

interface Props {
  /** Shows what is decided after the check. */
  onDecided: (application: OnboardingApplication) => unknown;
}

/** Has the identity of an applicant checked. */
export function IdentityStepUp({ onDecided }: Props) {
  const dispatch = useAppDispatch();
  const awaitDecision = useAwaitDecision();
  const { start, isLoading } = useIdentityCheck({
    product: 'Cash',
    // Without a check to start, it is behind the applicant already.
    async onChecked() {
      try {
        await onDecided(await awaitDecision());
      } catch (error) {
        if (!(error instanceof PollingError)) throw error;
        logger.error('Polling for application decisioning failed', { error });
        if (error.type !== 'REACHED_MAX_ITERATION') throw error;
        dispatch(showErrorModal(explainUndecided()));
      }
    },
  });
  return <IdentityVerificationTemplate onButtonPress={start} isLoading={isLoading} />;
}

function useAwaitDecision() {
  const getApplicationId = useLazySelector(selectApplicationId);
  const poll = useAsyncLoader(usePollForApplicationDecisioning(), {
    variant: 'opaque',
    loadingText: { title: templateTs1('processing') },
  });
  return async () => {
    const id = getApplicationId();
    if (!id) throw new Error('No application to decide');
    return (await poll(id, ApplicationStatus.IdentityVerificationRequired)).application;
  };
}
