import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** While active, the phone's back button does only what is given here, or nothing. */
export function useHardwareBack(isActive: boolean, onBack?: () => void): void {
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
