/*
 * Gathers what a login form tells about the device; the carrier has to be waited for, so callers
 * await the whole object before they spread it among their own fields.
 */
import { getTimeZoneName } from '@/core/dates/timeZone';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getDeviceCarrier } from '@/platform/device/getDeviceCarrier';

export const AppPlatform = {
  NATIVE_WEB_APP: 'NATIVE_WEB_APP',
  MOBILE_APP: 'MOBILE_APP',
} as const;

/** What every sign-in tells about the device it comes from. */
export const getDeviceFields = async () => ({
  mobile_app_version: getAppVersionNumber(),
  platform: AppPlatform.MOBILE_APP,
  device_carrier: await getDeviceCarrier(),
  device_timezone: getTimeZoneName(),
});
