import { isAndroid } from '@/platform/os';
import { getDeviceMemory } from './getDeviceMemory';

/** Whether this is an Android device with no more memory than given. */
export function isAndroidLowEndDevice(memoryBytes: number): boolean {
  const memory = getDeviceMemory();
  return isAndroid() && memory !== null && memory <= memoryBytes;
}
