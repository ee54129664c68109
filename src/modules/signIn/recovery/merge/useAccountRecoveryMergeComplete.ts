import { showErrorModal } from '@/core/app/appSlice';
import { baseLogger } from '@/core/logger/baseLogger';
import { clearProductIntent } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { exitFromInAppCrossSell } from '@/domain/onboarding/exit/exitFromInAppCrossSell';
import { useAccountRecoveryNavigation } from '../useAccountRecoveryNavigation';
import { useAccountRecoveryMergedPopover } from './useAccountRecoveryMergedPopover';

const logger = baseLogger.extend('Account Recovery');

/** Ends the flow on the home screen of the account that remains. */
export function useAccountRecoveryMergeComplete() {
  const navigation = useAccountRecoveryNavigation();
  const dispatch = useAppDispatch();
  const showPoints = useAccountRecoveryMergedPopover();

  return async (): Promise<void> => {
    dispatch(clearProductIntent());
    try {
      exitFromInAppCrossSell(navigation);
      showPoints();
    } catch (error) {
      logger.error('Failed to navigate to home post merge complete', { error });
      dispatch(showErrorModal());
    }
  };
}
