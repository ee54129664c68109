import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type AppPermission,
  CUSTOM_PERMISSIONS,
  type PermissionStatus,
} from '@/platform/permissions/AppPermission';
import {
  checkNotificationPermission,
  checkPermission,
  requestNotificationPermission,
  requestPermission,
} from '@/platform/permissions/systemPermissions';

/** "error" stands for a failed call; like anything but a grant, it means that the app may not. */
export type AppPermissionStatus = PermissionStatus | 'error';

const logger = baseLogger.extend('App Permissions');

export async function checkAppPermission(permission: AppPermission): Promise<AppPermissionStatus> {
  try {
    return permission === CUSTOM_PERMISSIONS.NOTIFICATIONS
      ? await checkNotificationPermission()
      : await checkPermission(permission);
  } catch (error) {
    logger.error(`Error while checking app permission: ${permission}`, { permission, error });
    return 'error';
  }
}

export async function requestAppPermission(
  permission: AppPermission,
  rationaleTitle: string,
  rationaleMessage: string,
): Promise<AppPermissionStatus> {
  try {
    if (permission === CUSTOM_PERMISSIONS.NOTIFICATIONS)
      return await requestNotificationPermission();
    return await requestPermission(permission, {
      title: rationaleTitle,
      message: rationaleMessage,
      buttonPositive: templateTs1('ok'),
      buttonNegative: templateTs1('deny'),
    });
  } catch (error) {
    logger.error(`Error while requesting app ${permission}`, { permission, error });
    return 'error';
  }
}
