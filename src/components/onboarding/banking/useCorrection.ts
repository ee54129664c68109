import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectApplication } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import {
  type CorrectedDetails,
  useVerifyPIIAndResubmit,
} from '@/domain/onboarding/banking/useVerifyPIIAndResubmit';
import { useGetAcceptedTCs } from '@/domain/onboarding/submission/useAcceptTCs';

/** Gives a function that sends a detail that was asked for once more, and ends with the new decision. */
export function useCorrection() {
  const getApplication = useLazySelector(selectApplication);
  const getAcceptedTCs = useGetAcceptedTCs();
  const verifyAndResubmit = useVerifyPIIAndResubmit();

  return async (details: CorrectedDetails): Promise<OnboardingApplication> => {
    const application = getApplication();
    const acceptedTCs = await getAcceptedTCs(application);
    return verifyAndResubmit({ ...details, application, acceptedTCs });
  };
}
