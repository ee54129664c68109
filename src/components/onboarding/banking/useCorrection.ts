import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectApplication, selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import {
  type CorrectedDetails,
  useVerifyPIIAndResubmit,
} from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';
import { APIError } from '@/domain/onboarding/onboardingErrors';
import { useAcceptManyTermsAndConditionsMutation } from '@/domain/onboarding/terms';

/** Gives a function that sends a detail that was asked for once more, and ends with the new decision. */
export function useCorrection() {
  const getApplication = useLazySelector(selectApplication);
  const getOnboarding = useLazySelector(selectOnboardingState);
  const [acceptTerms] = useAcceptManyTermsAndConditionsMutation();
  const verifyAndResubmit = useVerifyPIIAndResubmit();

  const getAcceptedTerms = async (application?: OnboardingApplication) => {
    const { acceptedTermsAndConditions } = getOnboarding();
    if (acceptedTermsAndConditions) return acceptedTermsAndConditions;
    // They were accepted before the app was closed.
    const { data, error } = await acceptTerms(application?.people[0]?.tcs_required ?? []);
    if (!data) throw new APIError({ message: error.error, status: error.status });
    return data;
  };

  return async (details: CorrectedDetails): Promise<OnboardingApplication> => {
    const application = getApplication();
    const acceptedTCs = await getAcceptedTerms(application);
    return verifyAndResubmit({ ...details, application, acceptedTCs });
  };
}
