/*
 * Offers a way to the device's settings when its biometrics are strong but not enabled. The device
 * is asked each time the screen gains focus, unless the biometrics manager already reports them
 * enabled. Until the first answer `device` is undefined, which counts as loading; a failed
 * question is answered with `UNKNOWN`, so it ends the loading too.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import {
  getBiometricsEnabled,
  getIsBiometricsStrong,
  openBiometricsSettings,
} from '@/core/keychain/deviceBiometrics';
import { useBiometricsManager } from '@/core/signIn/BiometricsManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid, isIOS } from '@/platform/os';
import type { TaskResult } from '../BalanceTask';
import '../strings';

/** For customers whose device knows no finger or face yet that could open the app. */
export function useSetupBiometricsTask(): TaskResult {
  const { biometricsEnabled } = useBiometricsManager();
  const { device, markEnabled } = useDeviceBiometrics({ skip: biometricsEnabled });
  const isLoading = !biometricsEnabled && !device;
  if (biometricsEnabled || !device?.isStrong || device.isEnabled) return { isLoading };
  return {
    isLoading,
    task: {
      ...texts(),
      key: 'activate-biometrics-task-cell',
      testID: 'activate-card-task-cell',
      analytics: ['TaskButtonActivateBiometrics'],
      highlighted: true,
      // On Android the press itself marks biometrics as enabled, which takes the task away at
      // once; the next focus puts the device's own answer in place of that mark. Elsewhere the
      // task stays until that answer.
      onPress: () => {
        if (isAndroid()) markEnabled();
        void openBiometricsSettings();
      },
    },
  };
}

const texts = () =>
  isIOS()
    ? {
        header: templateTs1('activateBiometricsTaskHeaderIOS'),
        subheader: templateTs1('activateBiometricsTaskSubheaderIOS'),
      }
    : {
        header: templateTs1('activateBiometricsTaskHeaderAndroid'),
        subheader: templateTs1('activateBiometricsTaskSubheaderAndroid'),
      };

type DeviceBiometrics = { isStrong: boolean; isEnabled: boolean };

/** A device that gives no answer has nothing to set up. */
const UNKNOWN: DeviceBiometrics = { isStrong: false, isEnabled: false };

/**
 * Both questions go out together, and if either fails both answers are dropped.
 */
const ask = () =>
  Promise.all([getIsBiometricsStrong(), getBiometricsEnabled()]).then(
    ([isStrong, isEnabled]) => ({ isStrong, isEnabled }),
    () => UNKNOWN,
  );

/** What the device says each time the screen comes into view; it may have been set up meanwhile. */
function useDeviceBiometrics({ skip }: { skip: boolean }) {
  const [device, setDevice] = useState<DeviceBiometrics>();
  // The effect runs again whenever its callback changes. Without `useCallback` each answer would
  // cause a render, a new callback and another question, without end.
  useFocusEffect(
    useCallback(() => {
      if (skip) return;
      // Belongs to one focus, so an answer that arrives after the screen has lost it is dropped
      // and can't overwrite a later one.
      let isInView = true;
      void ask().then((answer) => isInView && setDevice(answer));
      return () => {
        isInView = false;
      };
    }, [skip]),
  );
  // Keeps `isStrong` as it was last known.
  const markEnabled = () => setDevice((known = UNKNOWN) => ({ ...known, isEnabled: true }));
  return { device, markEnabled };
}
