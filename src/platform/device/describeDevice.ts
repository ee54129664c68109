import { nativeBuildVersion } from 'expo-application';
import { isIOS } from '@/platform/os';
import { getAppVersionNumber } from './getAppVersionNumber';

/** What firms that check photos or applications from this device want to know of it. */
export async function describeDevice() {
  const { brand, modelName, osVersion, platformApiLevel } = await import('expo-device');
  return {
    phoneType: isIOS() ? 'iPhone' : 'Android',
    osName: isIOS() ? 'iOS' : 'Android',
    osVersion: [osVersion, platformApiLevel].filter(Boolean).join(' '),
    appVersion: [getAppVersionNumber(), nativeBuildVersion].filter(Boolean).join('.'),
    make: brand ?? '',
    model: modelName ?? '',
  };
}
