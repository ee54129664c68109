import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsPageCovered } from '@/core/store/slices/sessionSlice';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { onSignOfUse } from '@/platform/onPageUse.web';
import { guardPage } from './pageCover';

/** Covers a page whose customer was away too long, also one that was left in view. */
export function useGuardWhileAway({ isSignedIn }: { isSignedIn: boolean }) {
  const isCovered = useAppSelector(selectIsPageCovered);

  const comeBack = async () => {
    await guardPage();
    // The session may have ended meanwhile, which nobody should learn from a payment.
    void getSession();
  };
  useAppStateChange(isSignedIn ? { onBackground: guardPage, onForeground: comeBack } : undefined);

  useEffect(() => {
    if (!isSignedIn || isCovered) return;
    let isInUse = false;
    const stopListening = onSignOfUse(() => {
      isInUse = true;
    });
    // The tabs behind it can't see that this one is in use.
    const timer = setInterval(() => {
      if (AppState.currentState === 'active') void guardPage({ isInUse });
      isInUse = false;
    }, ONE_MIN_IN_MS);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [isSignedIn, isCovered]);
}
