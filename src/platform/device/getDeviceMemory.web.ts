const BYTES_PER_GIB = 1024 ** 3;

/** Expo's browser form would bring a parser for browser names into the first chunk. */
export const getDeviceMemory = (): number | null =>
  'deviceMemory' in navigator && typeof navigator.deviceMemory === 'number'
    ? navigator.deviceMemory * BYTES_PER_GIB
    : null;
