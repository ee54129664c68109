import { isFinalRefusal } from '@/core/api/isFinalRefusal';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { useAwaitApplication } from '../answers/useAwaitApplication';
import { useSubmitApplicationMutation } from '../onboardingCommandsApi';

/**
 * Gives a function that submits an application, and fails only when it hasn't arrived: the reply alone
 * may have been lost.
 */
export function useSendApplication() {
  const [submit] = useSubmitApplicationMutation();
  const awaitApplication = useAwaitApplication();

  return async (
    submission: Parameters<typeof submit>[0],
    hasArrived: (application: OnboardingApplication) => boolean,
  ): Promise<void> => {
    const { error } = await submit(submission);
    if (!error) return;
    if (isFinalRefusal(error)) throw error;
    await awaitApplication(submission.application_id, hasArrived).catch(() => {
      throw error;
    });
  };
}
