import { createContext, type PropsWithChildren, useContext, useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { leaveEndedSession, signOut } from './leaveSession';
import { restoreSignIn, signIn } from './signIn';
import { selectSignInStatus } from './signInStatusSlice';
import { useGuardWhileAway } from './useGuardWhileAway';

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
