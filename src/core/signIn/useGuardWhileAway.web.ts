import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { onSignOfUse } from '@/platform/onPageUse.web';
import { guardPage } from './pageCover';
import { rememberVisit, selectIsVisit } from './unfinishedSignUp';

/** Guards a page whose customer was away too long, also one that was left in view. */
export function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const isCovered = useAppSelector(selectIsPageCovered);
  const isVisit = useAppSelector(selectIsVisit);
  const isGuarded = isSignedIn || isVisit;

  const comeBack = async () => {
    await guardPage();
    // The session may have ended meanwhile, which nobody should learn from a payment.
    if (isSignedIn) void getSession();
  };
  useAppStateChange(isGuarded ? { onBackground: guardPage, onForeground: comeBack } : undefined);

  useEffect(() => {
    if (isVisit) rememberVisit();
  }, [isVisit]);

  useEffect(() => {
    if (!isGuarded || isCovered) return;
    let isInUse = false;
    let lastSign = Date.now();
    const stopListening = onSignOfUse(() => {
      // Timers rest while a computer sleeps, and who wakes it may press a button at once.
      if (Math.abs(Date.now() - lastSign) > ONE_MIN_IN_MS) void guardPage();
      lastSign = Date.now();
      isInUse = true;
    });
    // Tabs behind others are closed as well, and don't count as used.
    const timer = setInterval(() => {
      void guardPage({ isInUse: isInUse && AppState.currentState === 'active' });
      isInUse = false;
    }, ONE_MIN_IN_MS);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isGuarded, isCovered]);
}
