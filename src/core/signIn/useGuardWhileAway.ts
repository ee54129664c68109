import { useRef } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useLazyIsBiometricsExpired } from '@/core/keychain/keychainExpiry';
import { getSession } from '@/core/session/getSession';
import { useAppDispatch } from '@/core/store/hooks';
import { updateUserKeychainAccessedTimestamp } from '@/core/store/slices/userSlice';
import { rememberUse } from './lastUse';
import { lockApp } from './leaveSession';

/** Locks the app that was away too long. */
export function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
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
