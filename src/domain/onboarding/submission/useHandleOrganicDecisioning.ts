import { useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import type {
  ApplicationStatus,
  OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { handleDecisionedAppStatus } from '../decisions';
import { determineOnboardingStateFromApplicationStatus } from '../nextScreen/applicationScreens';
import { openOnboardingRoute } from '../nextScreen/openOnboardingRoute';

type Decided = {
  applicationStatus: ApplicationStatus;
  decisionedApplication: OnboardingApplication;
};

/** Leads someone who came on their own to the page that says how their application ended. */
export function useHandleOrganicDecisioning() {
  const navigation = useNavigation();
  const track = useAnalyticsTrack();

  return ({ applicationStatus, decisionedApplication: application }: Decided) => {
    const openOutcome = () =>
      openOnboardingRoute(
        navigation,
        determineOnboardingStateFromApplicationStatus({ application }),
      );
    return handleDecisionedAppStatus(applicationStatus, {
      onApproved() {
        void track('OnboardingOrganicApplicationApproved');
        openOutcome();
      },
      onDenied: openOutcome,
      onDocumentReviewSubmitted: openOutcome,
      onEmployerDataRequested: openOutcome,
      onManualReviewRequired: openOutcome,
      onVerifyPiiRequired: openOutcome,
      onIdentityVerificationRequired: openOutcome,
      onFullSsnRequested: openOutcome,
      // The application may wait for its terms, or have expired.
      onUnexpectedStatus: openOutcome,
    });
  };
}
