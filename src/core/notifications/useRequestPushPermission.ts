import { useEffect } from 'react';
import { requestAppPermission } from '@/core/device/appPermissions';
import { baseLogger } from '@/core/logger/baseLogger';
import { getLaunchArgument, isDev } from '@/core/settings/environment';
import { CUSTOM_PERMISSIONS } from '@/platform/permissions/AppPermission';

const logger = baseLogger.extend('App Bootstrap');

/** Asks the system once for the permission to notify; it keeps the answer. */
export function useRequestPushPermission() {
  useEffect(() => {
    logger.debug('Requesting push permission');
    if (isDev() && getLaunchArgument('e2eShouldSkipBrazePermission')) return;
    void requestAppPermission(CUSTOM_PERMISSIONS.NOTIFICATIONS, '', '');
  }, []);
}
