import { useEffect } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { isBackgrounded, isForegrounded } from './appStateMoves';

type AppStateCallbacks = {
  onForeground?: () => void;
  onBackground?: () => void;
  onChange?: (state: AppStateStatus) => void;
};

export function useAppStateChange(callbacks: AppStateCallbacks = {}) {
  const latest = useLatestRef(callbacks);

  useEffect(() => {
    let last: string | null | undefined = AppState.currentState;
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
