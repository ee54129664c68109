import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs each time the customer leaves the screen, also for good, with what the screen knows then. */
export function useBlurEffect(onBlur: () => void) {
  const isFocused = useIsFocused();
  const leave = useEffectEvent(onBlur);
  useEffect(() => {
    // A screen that is taken away hears of no blur any more.
    if (isFocused) return () => leave();
  }, [isFocused]);
}
