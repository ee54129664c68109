import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { getBiometricsEnabled } from '@/core/keychain/getBiometricsEnabled';
import { getIsBiometricsStrong } from '@/core/keychain/getIsBiometricsStrong';

type DeviceBiometrics = { isStrong: boolean; isEnabled: boolean };

/** A device that gives no answer has nothing to set up. */
const UNKNOWN: DeviceBiometrics = { isStrong: false, isEnabled: false };

const ask = () =>
  Promise.all([getIsBiometricsStrong(), getBiometricsEnabled()]).then(
    ([isStrong, isEnabled]) => ({ isStrong, isEnabled }),
    () => UNKNOWN,
  );

/** What the device says each time the screen comes into view; it may have been set up meanwhile. */
export function useDeviceBiometrics({ skip }: { skip: boolean }) {
  const [device, setDevice] = useState<DeviceBiometrics>();
  useFocusEffect(
    useCallback(() => {
      if (skip) return;
      let isInView = true;
      void ask().then((answer) => isInView && setDevice(answer));
      return () => {
        isInView = false;
      };
    }, [skip]),
  );
  const markEnabled = () => setDevice((known = UNKNOWN) => ({ ...known, isEnabled: true }));
  return { device, markEnabled };
}
