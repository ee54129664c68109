import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';

/** For links that lead to a payment. Who has left the screen meanwhile isn't followed by the sheet. */
export function useOpenSheetOnce(isWanted: boolean, open: () => void) {
  const isFocused = useIsFocused();
  const openNow = useEffectEvent(open);
  useEffect(() => {
    if (!isWanted || !isFocused) return;
    // The screen has come to rest by then.
    const timer = setTimeout(() => openNow(), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, [isWanted, isFocused]);
}
