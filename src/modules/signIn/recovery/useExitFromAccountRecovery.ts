/*
 * Ends the flow early and picks the way out by the entry point kept in the store. The two wallet
 * entries go back into the app, onboarding is left as a whole, and anything else returns to the
 * first screen of the stack.
 */
import { clearProductIntent } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';
import { clearCreditScoreOnboardingApplication } from '@/domain/creditInsights/creditScoreOnboardingSlice';
import { exitFromInAppCrossSell, useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useAccountRecoveryNavigation } from './useAccountRecoveryNavigation';

/** Leaves the merge for where the customer came from. */
export function useExitFromAccountRecovery() {
  const navigation = useAccountRecoveryNavigation();
  const dispatch = useAppDispatch();
  const getEntryPoint = useLazySelector(selectAccountRecoveryMergeEntryPoint);
  const { exitOnboarding } = useExitOnboarding();

  const exitFromAccountRecovery = () => {
    // Cleared whatever the entry point, while the credit score application is dropped just for
    // customers who came for it.
    dispatch(clearProductIntent());
    // Read at the moment of leaving, not when the screen rendered.
    switch (getEntryPoint()) {
      case 'walletCreditScoreCrossSell':
        dispatch(clearCreditScoreOnboardingApplication());
        exitFromInAppCrossSell(navigation);
        break;
      case 'walletDDACrossSell':
        exitFromInAppCrossSell(navigation);
        break;
      case 'onboarding':
        exitOnboarding();
        break;
      default:
        navigation.popToTop();
    }
  };
  return { exitFromAccountRecovery };
}
