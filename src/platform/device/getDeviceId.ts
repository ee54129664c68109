import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';

/** Tells this device from the customer's others; it stays the same from run to run. */
export async function getDeviceId(): Promise<string> {
  return Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '');
}
