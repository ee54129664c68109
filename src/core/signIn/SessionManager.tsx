import { createContext, type PropsWithChildren, useCallback, useContext, useEffect } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useLazyIsBiometricsExpired } from '@/core/keychain/keychainExpiry';
import { getLastingSession } from '@/core/session/getSession';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectErrorModal } from '@/core/store/slices/appSelectors';
import { hideErrorModal } from '@/core/store/slices/appSlice';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { rememberUse } from './lastUse';
import { giveUpSession, lockApp, signOut } from './leaveSession';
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

/** Locks the app that was away too long, and notices a session that ended meanwhile. */
function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const dispatch = useAppDispatch();
  const [getIsBiometricsExpired] = useLazyIsBiometricsExpired();
  const noticeEndedSession = useNoticeEndedSession();

  const leave = () => {
    // The time away counts, not the time since the customer last showed a finger.
    dispatch(updateUserKeychainAccessedTimestamp());
    void rememberUse();
  };
  const comeBack = () => {
    if (getIsBiometricsExpired().isBiometricsExpired) lockApp();
    else void noticeEndedSession();
  };
  useAppStateChange(isSignedIn ? { onBackground: leave, onForeground: comeBack } : undefined);
}

const selectModal = selectErrorModal();

/** Sends the customer to sign in again when their session has ended, which errors may be a sign of. */
function useNoticeEndedSession(): () => Promise<void> {
  const dispatch = useAppDispatch();
  const getStatus = useLazySelector(selectSignInStatus);
  const { isVisible: hasError } = useAppSelector(selectModal);

  const notice = useCallback(async () => {
    if (getStatus() !== 'signedIn' || (await getLastingSession())) return;
    if (getStatus() !== 'signedIn') return;
    dispatch(hideErrorModal());
    await giveUpSession();
  }, [dispatch, getStatus]);

  useEffect(() => {
    if (hasError) void notice();
  }, [hasError, notice]);
  return notice;
}
