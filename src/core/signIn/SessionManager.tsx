import { createContext, type PropsWithChildren, useContext, useEffect, useRef } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useLazyIsBiometricsExpired } from '@/core/keychain/keychainExpiry';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { rememberUse } from './lastUse';
import { leaveEndedSession, lockApp, signOut } from './leaveSession';
import { restoreSignIn, signIn } from './signIn';
import { selectSignInStatus } from './signInStatusSlice';

export type SessionManager = {
  /** Opens the signed-in app, once a session is held whose owner may use it. */
  signIn: () => Promise<void>;
  signOut: () => Promise<void>;
  isSessionActive: boolean;
  /** True until the app knows whether someone is signed in. */
  isLoading: boolean;
};

export const SessionManagerContext = createContext<SessionManager | undefined>(undefined);

/** Knows whether someone is signed in, and lets them in and out. */
export function SessionManagerProvider({ children }: PropsWithChildren) {
  const status = useAppSelector(selectSignInStatus);
  useEffect(() => {
    void restoreSignIn();
  }, []);
  useEffect(() => {
    if (status === 'refused') void leaveEndedSession();
  }, [status]);
  useGuardWhileAway({ isSignedIn: status === 'signedIn' });

  const manager = {
    signIn,
    signOut,
    isSessionActive: status === 'signedIn',
    isLoading: status === 'starting',
  };
  return <SessionManagerContext value={manager}>{children}</SessionManagerContext>;
}

export function useSessionManager() {
  const manager = useContext(SessionManagerContext);
  if (!manager) {
    throw new Error(
      'SessionManagerContext cannot be accessed outside of SessionManagerProvider scope',
    );
  }
  return manager;
}

/** Locks the app that was away too long. */
function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const dispatch = useAppDispatch();
  const [getIsBiometricsExpired] = useLazyIsBiometricsExpired();
  // An iPhone's app also comes back from under the notifications, where nobody has left it.
  const isAway = useRef(false);

  const leave = () => {
    isAway.current = true;
    // The time away counts, not the time since the customer last showed a finger.
    dispatch(updateUserKeychainAccessedTimestamp());
    void rememberUse();
  };
  const comeBack = () => {
    if (isAway.current && getIsBiometricsExpired().isBiometricsExpired) lockApp();
    // The session may have ended meanwhile, which nobody should learn from a payment.
    else void getSession();
    isAway.current = false;
  };
  useAppStateChange(isSignedIn ? { onBackground: leave, onForeground: comeBack } : undefined);
}
