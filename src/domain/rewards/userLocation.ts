import { checkAppPermission } from '@/core/device/appPermissions';
import { baseLogger } from '@/core/logger/baseLogger';
import { updateUserCoordinates } from '@/core/store/slices/userSlice';
import { AppPermission } from '@/platform/permissions/AppPermission';

export const locationLogger = baseLogger.extend('Location Service');

export { getDevicePosition as getUserLocation } from '@/platform/location/getDevicePosition';

/** Never asks the customer. */
export const isLocationPermissionGranted = async (): Promise<boolean> =>
  (await checkAppPermission(AppPermission.LOCATION)) === 'granted';

type Lookup = {
  postalCode?: string;
  getGeoLocation: (address: string) => Promise<{ lat: number; lng: number } | undefined>;
  dispatch: (action: ReturnType<typeof updateUserCoordinates>) => unknown;
};

/** Takes the customer to be at home. That is no position they shared. */
export async function fetchLocationFromPostalCode(lookup: Lookup): Promise<void> {
  const { postalCode, getGeoLocation, dispatch } = lookup;
  if (!postalCode) {
    locationLogger.info('No postal code available for fallback location');
    return;
  }
  locationLogger.info('Getting location from postal code');
  try {
    const place = await getGeoLocation(postalCode);
    if (!place) return;
    dispatch(updateUserCoordinates({ latitude: place.lat, longitude: place.lng }));
    locationLogger.info('Successfully fetched location from postal code');
  } catch (error) {
    locationLogger.error('Failed to get location from postal code', { error });
  }
}
