import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
} from 'expo-location';
import { inTime } from '@/platform/inTime';
import { type DevicePosition, LONGEST_SEARCH_MS, MAX_POSITION_AGE_MS } from './DevicePosition';

/**
 * Nothing while the device may not tell; fails where it doesn't find out. For callers that have the permission: it never
 * asks.
 */
export async function getDevicePosition(): Promise<DevicePosition | undefined> {
  if (!(await hasServicesEnabledAsync())) return undefined;
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: MAX_POSITION_AGE_MS })) ??
    (await inTime(
      getCurrentPositionAsync({ accuracy: Accuracy.Balanced, mayShowUserSettingsDialog: false }),
      LONGEST_SEARCH_MS,
    ));
  return { latitude: coords.latitude, longitude: coords.longitude };
}
