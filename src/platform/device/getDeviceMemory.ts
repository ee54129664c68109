import { totalMemory } from 'expo-device';

/** Bytes, or null where the device doesn't say. */
export const getDeviceMemory = (): number | null => totalMemory;
