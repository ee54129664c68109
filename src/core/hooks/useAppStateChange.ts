import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useLatestRef } from './useLatestRef';

type AppStateCallbacks = {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (state: AppStateStatus) => void;
};

/** Nothing until the system has said. */
type LastState = string | null | undefined;

export function useAppStateChange(callbacks: AppStateCallbacks = {}) {
  const latest = useLatestRef(callbacks);

  useEffect(() => {
    let last: LastState = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (next === last) return;
      if (isForegrounded(last, next)) latest.current.onForeground?.();
      else if (isBackgrounded(last, next)) latest.current.onBackground?.();
      last = next;
      latest.current.onChange?.(next);
    });
    return () => subscription.remove();
  }, [latest]);
}

/** iOS passes through "inactive" on its way, so what the app came from doesn't matter. */
export const isForegrounded = (last: LastState, next: AppStateStatus) =>
  last !== 'active' && next === 'active';

/** "inactive" alone isn't the background: the customer may only have pulled down the notifications. */
export const isBackgrounded = (last: LastState, next: AppStateStatus) =>
  last !== 'background' && next === 'background';
