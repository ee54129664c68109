import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useGetApplicationQuery } from '../applicationsApi';

/** Ten seconds. */
const MAX_FETCHES = 20;
/** Two minutes, for answers that the applicant doesn't come back to. */
export const PATIENT = 240;

/** Waits until the application shows an answer, as the next step is decided by what it says. */
export function useAwaitApplication(pollingMaxIteration = MAX_FETCHES) {
  const [poll] = usePromisifiedPolling({
    query: useGetApplicationQuery,
    pollingInterval: 500,
    pollingMaxIteration,
    continuePollingIfError: true,
  });
  return (application_id: string, isShown: (application: OnboardingApplication) => boolean) =>
    poll({ application_id }, isShown);
}
