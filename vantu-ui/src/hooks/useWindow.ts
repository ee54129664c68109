import { useSyncExternalStore } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

/**
 * What is read of the window. Only where that changes is something drawn anew: with each on-screen keyboard, browsers tell of
 * another height.
 */
export const useWindow = <Value>(read: (window: ScaledSize) => Value): Value =>
  useSyncExternalStore(subscribe, () => read(Dimensions.get('window')));
