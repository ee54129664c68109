/*
 * Starts the restoring of the sign-in once on mount and turns the status in the store into the
 * session context. Signing in and out goes through plain functions outside React, and this
 * component renders anew as the status changes.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { restoreSignIn } from './restoreSignIn';
import { SessionManagerContext } from './SessionManagerContext';
import { signIn } from './signIn';
import { selectSignInStatus } from './signInStatusSlice';
import { signOut } from './signOut';
import { useGuardWhileAway } from './useGuardWhileAway';

/** Knows whether someone is signed in, and lets them in and out. */
export function SessionManagerProvider({ children }: PropsWithChildren) {
  const status = useAppSelector(selectSignInStatus);
  useEffect(() => {
    void restoreSignIn();
  }, []);
  // The guard listens only while signed in, so a locked app that returns to the foreground isn't
  // judged again.
  useGuardWhileAway({ isSignedIn: status === 'signedIn' });

  const manager = {
    signIn,
    signOut,
    isSessionActive: status === 'signedIn',
    isLoading: status === 'starting',
  };
  return <SessionManagerContext value={manager}>{children}</SessionManagerContext>;
}
