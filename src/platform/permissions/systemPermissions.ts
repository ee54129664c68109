import { check, checkNotifications, request, requestNotifications } from 'react-native-permissions';
import type { PermissionRationale, PermissionStatus, SystemPermission } from './AppPermission';

export const checkPermission = (permission: SystemPermission): Promise<PermissionStatus> =>
  check(permission);

export const requestPermission = (
  permission: SystemPermission,
  rationale: PermissionRationale,
): Promise<PermissionStatus> => request(permission, rationale);

export const checkNotificationPermission = async (): Promise<PermissionStatus> =>
  (await checkNotifications()).status;

export const requestNotificationPermission = async (): Promise<PermissionStatus> =>
  (await requestNotifications(['alert', 'badge', 'sound'])).status;
