/** In decimal degrees. */
export type DevicePosition = { latitude: number; longitude: number };

/** Indoors a device may look for good. */
export const LONGEST_SEARCH_MS = 15_000;

/** A position this young does for what is near, and spares the battery. */
export const MAX_POSITION_AGE_MS = 10 * 60 * 1000;
