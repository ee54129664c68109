import { openBiometricsSettings } from '@/core/keychain/openBiometricsSettings';
import { useBiometricsManager } from '@/core/managers/BiometricsManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAndroid } from '@/platform/os/isAndroid';
import { isIOS } from '@/platform/os/isIOS';
import type { TaskResult } from '../BalanceTask';
import { useDeviceBiometrics } from './useDeviceBiometrics';
import '../strings';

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
      onPress: () => {
        if (isAndroid()) markEnabled();
        void openBiometricsSettings();
      },
    },
  };
}
