import { Linking } from 'react-native';
import { config } from '@/core/settings/config';
import { isIOS } from '@/platform/os';

type VersionRange = { currentVersion: string; minVersion?: string; maxVersion?: string };

/** Whether the app's version lies between two others, both included. An unreadable bound lets none in. */
export function checkVersionInRange({
  currentVersion,
  minVersion,
  maxVersion,
}: VersionRange): boolean {
  const current = toNumbers(/\d+\.\d+\.\d+/.exec(currentVersion)?.[0]);
  if (!current) return false;
  return (
    (!minVersion || compare(current, toNumbers(minVersion)) >= 0) &&
    (!maxVersion || compare(toNumbers(maxVersion), current) >= 0)
  );
}

const toNumbers = (version: string | undefined): number[] | undefined =>
  version && /^\d+\.\d+\.\d+$/.test(version) ? version.split('.').map(Number) : undefined;

/** Positive when the first is higher; not a number when one is missing. */
function compare(one: number[] | undefined, other: number[] | undefined): number {
  if (!one || !other) return Number.NaN;
  return one.map((part, index) => part - (other[index] ?? 0)).find((part) => part !== 0) ?? 0;
}

/** Opens the app's page in the device's app store. */
export const openStoreUpdate = () =>
  void Linking.openURL(
    isIOS() ? config.VANTU_APPLE_APP_STORE_URL : config.VANTU_GOOGLE_PLAY_STORE_URL,
  ).catch(() => {});
