import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { rememberUse } from './lastUse';
import { guardPage } from './pageCover';
import { selectIsPageCovered } from './signInStatusSlice';

/** Covers a page whose customer was away too long. */
export function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const isCovered = useAppSelector(selectIsPageCovered);

  const comeBack = () => {
    void guardPage();
    // The session may have ended meanwhile, which nobody should learn from a payment.
    void getSession();
  };
  useAppStateChange(isSignedIn ? { onBackground: guardPage, onForeground: comeBack } : undefined);

  useEffect(() => {
    if (!isSignedIn || isCovered) return;
    // The tabs behind it can't see that this one is in use.
    const noteUse = () => AppState.currentState === 'active' && void rememberUse();
    const timer = setInterval(noteUse, ONE_MIN_IN_MS);
    return () => clearInterval(timer);
  }, [isSignedIn, isCovered]);
}
