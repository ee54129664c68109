/** In decimal degrees. */
export type DevicePosition = { latitude: number; longitude: number };

/** A position this young does for what is near, and spares the battery. */
export const MAX_POSITION_AGE_MS = 10 * 60 * 1000;
