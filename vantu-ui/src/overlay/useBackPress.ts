import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, the back button does only what is given here, or nothing: a phone's and a browser's. */
export function useBackPress(isActive: boolean, onBack?: () => void): void {
  const goBack = useEffectEvent(() => onBack?.());
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
}
