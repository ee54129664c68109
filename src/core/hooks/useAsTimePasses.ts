import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { onClockMoved } from '@/core/time/backEndTime';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';

/** Keeps a text that the time decides, such as "2 hours ago", true on a page that stays open. */
export const useAsTimePasses = (tell: () => string): string =>
  useSyncExternalStore(watchTime, tell, tell);

function watchTime(look: () => void): () => void {
  const timer = setInterval(look, ONE_MIN_IN_MS);
  const subscription = AppState.addEventListener('change', look);
  const stopListening = onClockMoved(look);
  return () => {
    clearInterval(timer);
    subscription.remove();
    stopListening();
  };
}
