import { useAppStateChange } from '@/core/appState/useAppStateChange';
import { useLazyIsBiometricsExpired } from '@/core/keychain/useIsBiometricsExpired';
import { useAppDispatch } from '@/core/store/hooks';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { rememberUse } from './lastUse';
import { signInStatusChanged } from './signInStatusSlice';
import { useNoticeEndedSession } from './useNoticeEndedSession';

/** Locks the app that was away too long, and notices a session that ended meanwhile. */
export function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const dispatch = useAppDispatch();
  const [getIsBiometricsExpired] = useLazyIsBiometricsExpired();
  const noticeEndedSession = useNoticeEndedSession();

  const leave = () => {
    // The time away counts, not the time since the customer last showed a finger.
    dispatch(updateUserKeychainAccessedTimestamp());
    void rememberUse();
  };
  const comeBack = () => {
    if (getIsBiometricsExpired().isBiometricsExpired) dispatch(signInStatusChanged('locked'));
    else void noticeEndedSession();
  };
  useAppStateChange(isSignedIn ? { onBackground: leave, onForeground: comeBack } : undefined);
}
