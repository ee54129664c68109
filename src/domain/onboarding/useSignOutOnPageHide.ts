import { useEffect } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { keepNextSessionOnDevice, keepSessionInMemory } from '@/core/session/heldSession';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';
import { onPageHide } from '@/platform/onPageHide';

const logger = baseLogger.extend('OnboardingClearSessionOnUnload');

interface Options {
  /** As the logs call it. */
  flow?: string;
  /** Also when the browser holds the page for its back button, by which the next customer could see it. */
  alsoWhenKept?: boolean;
}

/** In a partner's page nobody stays signed in: the next customer may use the same browser. */
export function useSignOutOnPageHide(
  isGuest: boolean,
  { flow = 'Onboarding Flow', alsoWhenKept = false }: Options = {},
) {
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
      if (persisted && !alsoWhenKept) return;
      logger.info(`${flow} about to unmount, signing out.`);
      dispatch(clearOnboardingState());
      void signOut();
    });
  }, [isGuest, flow, alsoWhenKept, dispatch, signOut]);
}
