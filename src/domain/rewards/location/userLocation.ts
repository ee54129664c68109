import { checkAppPermission } from '@/core/device/appPermissions';
import { AppPermission } from '@/platform/permissions/AppPermission';

export { getDevicePosition as getUserLocation } from '@/platform/location/getDevicePosition';

/** Never asks the customer. */
export const isLocationPermissionGranted = async (): Promise<boolean> =>
  (await checkAppPermission(AppPermission.LOCATION)) === 'granted';
