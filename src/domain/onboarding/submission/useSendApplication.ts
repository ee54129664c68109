import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectPartnerAppVersion } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { applicantOf } from '../banking/applicantOf';
import type { AcceptedDocument } from '../endpoints';
import { useSubmitApplicationMutation } from '../onboardingCommandsApi';
import { failedToSend } from './applicationInDoubt';

/**
 * Gives a function that submits an application with the documents that were accepted for it. It fails
 * only where the application hasn't arrived, or nobody can tell: the reply alone may have been lost.
 */
export function useSendApplication() {
  const [submit] = useSubmitApplicationMutation();
  const getPartnerAppVersion = useLazySelector(selectPartnerAppVersion);

  return async (application: OnboardingApplication | undefined, tcs: AcceptedDocument[]) => {
    const { ids } = applicantOf(application);
    const partner_app_version = getPartnerAppVersion();
    await submit({ ...ids, tcs, partner_app_version })
      .unwrap()
      .catch(failedToSend);
  };
}
