import { useNavigation } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { baseLogger } from '@/core/logger/baseLogger';
import type {
  ApplicationStatus,
  OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { handleDecisionedAppStatus } from '../decisions';
import { determineOnboardingStateFromApplicationStatus } from '../nextScreen/applicationScreens';
import { openOnboardingRoute } from '../nextScreen/openOnboardingRoute';
import { useExitOnboarding } from '../useExitOnboarding';

const logger = baseLogger.extend('DDA Application Submission');

type Decided = {
  applicationStatus: ApplicationStatus;
  decisionedApplication: OnboardingApplication;
};

/** Leads someone who came on their own to the page that says how their application ended. */
export function useHandleOrganicDecisioning() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const { exitOnboarding } = useExitOnboarding();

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
      onUnexpectedStatus() {
        logger.error('Unexpected status of a decided application', { status: applicationStatus });
        dispatch(showErrorModal());
        exitOnboarding();
      },
    });
  };
}
