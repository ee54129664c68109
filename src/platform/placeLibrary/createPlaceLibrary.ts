import type { PlaceLibrary } from './PlaceLibrary';

/** Phones ask the service itself. */
export const createPlaceLibrary = (_key: string): PlaceLibrary | undefined => undefined;
