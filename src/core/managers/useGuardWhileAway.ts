import { useAppStateChange } from '@/core/appState/useAppStateChange';
import { useLazyIsBiometricsExpired } from '@/core/keychain/useIsBiometricsExpired';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { rememberUse } from './lastUse';
import { giveUpSession } from './requirePasscode';
import { getUsableSession } from './restoreSignIn';
import { selectSignInStatus, signInStatusChanged } from './signInStatusSlice';

/** Locks the app that was away too long, and notices a session that ended meanwhile. */
export function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const dispatch = useAppDispatch();
  const getStatus = useLazySelector(selectSignInStatus);
  const [getIsBiometricsExpired] = useLazyIsBiometricsExpired();

  const leave = () => {
    // The time away counts, not the time since the customer last showed a finger.
    dispatch(updateUserKeychainAccessedTimestamp());
    void rememberUse();
  };

  const comeBack = async () => {
    if (getIsBiometricsExpired().isBiometricsExpired) {
      dispatch(signInStatusChanged('locked'));
      return;
    }
    const session = await getUsableSession();
    if (!session && getStatus() === 'signedIn') await giveUpSession();
  };

  useAppStateChange(
    isSignedIn ? { onBackground: leave, onForeground: () => void comeBack() } : undefined,
  );
}
