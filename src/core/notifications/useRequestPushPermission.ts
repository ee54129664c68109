import { useEffect } from 'react';
import { requestAppPermission } from '@/core/device/appPermissions';
import { baseLogger } from '@/core/logger/baseLogger';
import { getLaunchArgument, isDev } from '@/core/settings/environment';
import { isIframe } from '@/platform/os';
import { CUSTOM_PERMISSIONS } from '@/platform/permissions/AppPermission';

const logger = baseLogger.extend('App Bootstrap');

/** Asks the system once for the permission to notify; it keeps the answer. A partner's page has no use for it. */
export function useRequestPushPermission() {
  useEffect(() => {
    if (isIframe()) return;
    logger.debug('Requesting push permission');
    if (isDev() && getLaunchArgument('e2eShouldSkipBrazePermission')) return;
    void requestAppPermission(CUSTOM_PERMISSIONS.NOTIFICATIONS, '', '');
  }, []);
}
