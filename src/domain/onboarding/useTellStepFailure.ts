import { isApplicationClosedApiError } from '@/core/api/apiErrorPredicates';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { isSubmitted } from './arrivals';
import { useReadLatestApplication } from './banking/useReadLatestApplication';
import { ApplicationExpiredError } from './onboardingErrors';
import { explainUnsent } from './submission/applicationInDoubt';

type OpenNext = (application: OnboardingApplication) => unknown;

/**
 * Gives what follows the failure of a step. An application that was sent meanwhile, from another tab or
 * device, takes no more answers: the customer goes on by what has become of it. They are told of all else.
 */
export function useTellStepFailure(openNext: OpenNext) {
  const dispatch = useAppDispatch();
  const readApplication = useReadLatestApplication();
  return async (error: unknown) => {
    const isClosed = isApplicationClosedApiError(error) || error instanceof ApplicationExpiredError;
    const application = isClosed ? await readApplication() : undefined;
    if (application && isSubmitted(application)) await openNext(application);
    else dispatch(showErrorModal(explainUnsent(error)));
  };
}
