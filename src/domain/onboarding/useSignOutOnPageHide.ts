import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { onPageHide } from '@/platform/onPageHide';

const logger = baseLogger.extend('OnboardingClearSessionOnUnload');

/** In a partner's page nobody stays signed in: the next customer may use the same browser. */
export function useSignOutOnPageHide(isGuest: boolean) {
  const dispatch = useAppDispatch();
  const { signOut } = useSessionManager();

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
