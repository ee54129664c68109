import { BankingManualReviewPage } from '@/components/onboarding/banking/outcomePages';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { CrossSellDenied } from '../application/endings/OutcomeScreens';

export const DDACrossSellApplicationDeniedScreen = () => (
  <CrossSellDenied
    analyticsKey="OnboardingApplicationDeniedDoneButton"
    testID="dda-cross-sell-application-denied"
  />
);

export function DDACrossSellManualReviewRequiredScreen() {
  const { exitOnboarding } = useExitOnboarding();
  return (
    <BankingManualReviewPage
      onDone={() => exitOnboarding()}
      testID="manual-review-required-screen"
    />
  );
}
