import { ManualReviewRequiredScreen } from '@/components/onboarding/decisionPages/ManualReviewRequiredScreen';
import { CrossSellDenied } from '../application/endings/OutcomeScreens';

export const DDACrossSellApplicationDeniedScreen = () => (
  <CrossSellDenied
    analyticsKey="OnboardingApplicationDeniedDoneButton"
    testID="dda-cross-sell-application-denied"
  />
);

/** The same for everybody who applies for the account. */
export const DDACrossSellManualReviewRequiredScreen = ManualReviewRequiredScreen;
