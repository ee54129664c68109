import { useEffect } from 'react';
import { triggerNotificationErrorHaptic } from './haptics';

export function useHapticOnErrorEffect(enabled: boolean, hasError: boolean): void {
  useEffect(() => {
    if (enabled && hasError) triggerNotificationErrorHaptic();
  }, [enabled, hasError]);
}
