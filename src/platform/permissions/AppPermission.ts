import { isIOS } from '@/platform/os';

export const CUSTOM_PERMISSIONS = { NOTIFICATIONS: 'notifications.permission' } as const;

export const ANDROID_PERMISSON_ACCESS_COURSE_LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
export const ANDROID_PERMISSON_ACCESS_FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION';

/** What the app may ask to use, by the name its system knows it under. */
export const AppPermission = isIOS()
  ? ({
      CAMERA: 'ios.permission.CAMERA',
      READ_CONTACTS: 'ios.permission.CONTACTS',
      LOCATION: 'ios.permission.LOCATION_WHEN_IN_USE',
      ...CUSTOM_PERMISSIONS,
    } as const)
  : ({
      CAMERA: 'android.permission.CAMERA',
      READ_CONTACTS: 'android.permission.READ_CONTACTS',
      LOCATION: ANDROID_PERMISSON_ACCESS_FINE_LOCATION,
      ...CUSTOM_PERMISSIONS,
    } as const);

export type AppPermission = (typeof AppPermission)[keyof typeof AppPermission];
export type SystemPermission = Exclude<AppPermission, typeof CUSTOM_PERMISSIONS.NOTIFICATIONS>;

/** "denied" may still be asked for, "blocked" only in the system's settings. */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable';

/** What Android shows before its own question. */
export type PermissionRationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
};
