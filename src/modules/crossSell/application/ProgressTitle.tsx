import { ProgressOfRoute } from '@/components/onboarding/banking/ProgressOfRoute';
import { selectOnboardingState } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { REAPPLY_FLOW_TOTAL_STEPS } from '@/domain/crossSell/useStartDDACrossSell';
import type { CrossSellRoutes } from '../routes';

type Steps = Partial<Record<keyof CrossSellRoutes, number>>;

const STEPS: Steps = {
  CrossSellBankingAddressReview: 0,
  CrossSellBankingHomeAddress: 0,
  CrossSellBankingIdentityInterstitial: 1,
  CrossSellBankingIdentity: 1,
  CrossSellBankingReview: 2,
};

/** After a denial all of it is asked again. */
const REAPPLY_STEPS: Steps = {
  CrossSellBankingName: 0,
  CrossSellBankingContactInfo: 1,
  CrossSellBankingIdentityInterstitial: 2,
  CrossSellBankingIdentity: 2,
  CrossSellBankingReview: 3,
};

const selectOnboardBankingTotalProgressSteps = (state: RootState) =>
  selectOnboardingState(state).totalSteps;

/** Stands over the steps of the application. */
export function HeaderTitleWithProgressIndicator() {
  const totalSteps = useAppSelector(selectOnboardBankingTotalProgressSteps);
  return (
    <ProgressOfRoute
      steps={totalSteps === REAPPLY_FLOW_TOTAL_STEPS ? REAPPLY_STEPS : STEPS}
      totalSteps={totalSteps}
      testID="banking-crosssell-progress-bar"
    />
  );
}
