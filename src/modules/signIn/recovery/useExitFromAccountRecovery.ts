import { clearProductIntent } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';
import { exitFromInAppCrossSell, useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useAccountRecoveryNavigation } from './useAccountRecoveryNavigation';

/** Leaves the merge for where the customer came from. */
export function useExitFromAccountRecovery() {
  const navigation = useAccountRecoveryNavigation();
  const dispatch = useAppDispatch();
  const getEntryPoint = useLazySelector(selectAccountRecoveryMergeEntryPoint);
  const { exitOnboarding } = useExitOnboarding();

  const exitFromAccountRecovery = () => {
    dispatch(clearProductIntent());
    switch (getEntryPoint()) {
      case 'walletDDACrossSell':
      case 'walletCreditScoreCrossSell':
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
