import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { isPosLoanFlow } from '@/core/products/partner';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsWalletLiteMode } from '@/core/store/slices/appSelectors';
import { onPageHide } from '@/platform/onPageHide';

const logger = baseLogger.extend('OnboardingClearSessionOnUnload');
const selectIsWalletLite = selectIsWalletLiteMode();

/** In a partner's page nobody stays signed in: the next customer may use the same browser. */
export function useOnboardingClearWebSessionOnUnload() {
  const dispatch = useAppDispatch();
  const { signOut } = useSessionManager();
  const isWalletLite = useAppSelector(selectIsWalletLite);
  const isGuest = isPosLoanFlow(useAppSelector(selectPartner)) || isWalletLite;

  useEffect(() => {
    if (!isGuest) return;
    return onPageHide(({ persisted }) => {
      if (persisted) return;
      logger.info('Onboarding Flow about to unmount, signing out.');
      dispatch(clearOnboardingState());
      void signOut();
    });
  }, [isGuest, dispatch, signOut]);
}
