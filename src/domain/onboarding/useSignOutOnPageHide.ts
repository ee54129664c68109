import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { keepNextSessionOnDevice, keepSessionInMemory } from '@/core/session/heldSession';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';
import { onPageHide } from '@/platform/onPageHide';
import { restartWhenShownAgain } from '@/platform/restartWhenShownAgain';

const logger = baseLogger.extend('OnboardingClearSessionOnUnload');

/**
 * In a partner's page nobody stays signed in: the next customer may use the same browser. `flow` is what the logs call
 * it.
 */
export function useSignOutOnPageHide(isGuest: boolean, flow = 'Onboarding Flow') {
  const dispatch = useAppDispatch();
  const { signOut } = useSessionManager();
  const getSignInStatus = useLazySelector(selectSignInStatus);
  const getSessionExists = useLazySelector(selectSessionExists);

  // A page that closes may not get to delete what the browser keeps.
  useEffect(() => {
    if (!isGuest || getSignInStatus() === 'signedIn') return;
    keepSessionInMemory();
    return () => {
      if (!getSessionExists()) void keepNextSessionOnDevice();
    };
  }, [isGuest, getSignInStatus, getSessionExists]);

  useEffect(() => {
    if (!isGuest) return;
    return onPageHide(({ persisted }) => {
      logger.info(`${flow} about to unmount, signing out.`);
      dispatch(clearOnboardingState());
      void signOut();
      // By its back button the browser could show it to the next customer.
      if (persisted) restartWhenShownAgain();
    });
  }, [isGuest, flow, dispatch, signOut]);
}
