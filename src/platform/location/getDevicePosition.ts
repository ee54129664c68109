import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
} from 'expo-location';
import { type DevicePosition, MAX_POSITION_AGE_MS } from './DevicePosition';

/** Nothing while the device can't tell. For callers that have the permission: it never asks. */
export async function getDevicePosition(): Promise<DevicePosition | undefined> {
  if (!(await hasServicesEnabledAsync())) return undefined;
  const { coords } =
    (await getLastKnownPositionAsync({ maxAge: MAX_POSITION_AGE_MS })) ??
    (await getCurrentPositionAsync({
      accuracy: Accuracy.Balanced,
      mayShowUserSettingsDialog: false,
    }));
  return { latitude: coords.latitude, longitude: coords.longitude };
}
