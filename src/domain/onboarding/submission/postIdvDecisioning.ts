import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectIsOrganicOnboardingFlow } from '@/core/onboarding/onboardingSelectors';
import { PollingError } from '@/core/polling/PollingError';
import { useAppSelector } from '@/core/store/hooks';
import {
  isUndecided,
  usePollForApplicationDecisioning,
  usePollForApplicationDecisioningWithLoaderUX,
} from '../decisions';
import { useOpenOutcome } from './useOpenOutcome';

/** Waits for what is decided once an identity check is behind the applicant, and shows it. */
export function usePostIDVDecisioningPoll() {
  const isOrganic = useAppSelector(selectIsOrganicOnboardingFlow);
  const pollPatiently = usePollForApplicationDecisioningWithLoaderUX({ loaderVariant: 'opaque' });
  const poll = useDecisionAfterCheck();
  const openOutcome = useOpenOutcome();
  return async (applicationId: string) => {
    const { application } = isOrganic
      ? await pollPatiently(applicationId, ApplicationStatus.IdentityVerificationRequired)
      : await poll(applicationId);
    // The bank takes its time: the page says so, as after any wait that ran out.
    if (isUndecided(application.status)) throw new PollingError('REACHED_MAX_ITERATION');
    await openOutcome(application);
  };
}

/** The same for who went without the check; the caller knows where they go on. */
export function usePostCancelIDVDecisioningPoll() {
  const poll = useDecisionAfterCheck();
  return async (applicationId: string): Promise<void> => {
    await poll(applicationId);
  };
}

function useDecisionAfterCheck() {
  const poll = usePollForApplicationDecisioning();
  return useAsyncLoader(
    (applicationId: string) => poll(applicationId, ApplicationStatus.IdentityVerificationRequired),
    { variant: 'opaque' },
  );
}
