import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useSubmissionWave } from '@/components/onboarding/useSubmissionWave';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { useSubmitBankingApplication } from '@/domain/onboarding/banking/useSubmitBankingApplication';
import {
  type IdentityInfo,
  useUpdateIdentityInfo,
} from '@/domain/onboarding/banking/useUpdateIdentityInfo';
import { useReadApplicationToSend } from '@/domain/onboarding/submission/newTerms';
import type { InAppOnboardBankingRoutes } from '../../routes';
import { logger } from '../logger';
import { useInAppOnboardBankingNavigation } from '../stack/useInAppOnboardBankingNavigation';

/** Gives what the last button does: it saves who the applicant is and submits the application. */
export function useIdentityStep() {
  const { navigate } = useNavigation<NavigationProp<InAppOnboardBankingRoutes>>();
  const readApplication = useReadApplicationToSend();
  const updateIdentityInfo = useUpdateIdentityInfo();
  const submitApplication = useSubmitBankingApplication();
  const openNextScreen = useInAppOnboardBankingNavigation();
  const runUnderWave = useSubmissionWave({
    logger,
    onTimedOut: () => navigate('InAppOnboardBankingApplicationError'),
  });

  return (identity: IdentityInfo) =>
    runUnderWave(async () => {
      const updated = await readApplication((application) =>
        updateIdentityInfo({ ...identity, application }),
      );
      const application = await submitApplication({ application: updated });
      return {
        isApproved: application.status === ApplicationStatus.Approved,
        goOn: () => openNextScreen({ application }),
      };
    });
}
