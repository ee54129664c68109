import { ProgressOfRoute } from '@/components/onboarding/banking/ProgressOfRoute';
import type { InAppOnboardBankingRoutes } from '../../routes';

const PROGRESS_STEPS: Partial<Record<keyof InAppOnboardBankingRoutes, number>> = {
  InAppOnboardBankingName: 0,
  InAppOnboardBankingContactInfo: 1,
  InAppOnboardBankingIdentityInterstitial: 2,
  InAppOnboardBankingIdentity: 2,
};
const TOTAL_STEPS = 3;

export const ProgressTitle = () => (
  <ProgressOfRoute
    steps={PROGRESS_STEPS}
    totalSteps={TOTAL_STEPS}
    testID="banking-in-app-onboarding-progress-bar"
  />
);
