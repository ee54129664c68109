import { config } from '@/core/settings/config';
import { isNonProdWithWiremockPort } from '@/core/settings/environment';
import { createPlaceLibrary } from '@/platform/placeLibrary/createPlaceLibrary';

/** In browsers the maps service is reached through its library; the stand-in takes plain requests. */
export const placeLibrary = isNonProdWithWiremockPort()
  ? undefined
  : createPlaceLibrary(config.GOOGLE_API_KEY);
