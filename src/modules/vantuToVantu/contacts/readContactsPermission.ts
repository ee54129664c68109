/*
 * Checks and requests the permission to read contacts, and reports each request and its answer to
 * analytics.
 */
import type { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import {
  type AppPermissionStatus,
  checkAppPermission,
  requestAppPermission,
} from '@/core/device/appPermissions';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AppPermission } from '@/platform/permissions/AppPermission';
import './strings';

/** "limited" lets the app see those whom the customer picked. */
export const mayReadContacts = (status: AppPermissionStatus) =>
  status === 'granted' || status === 'limited';

/**
 * Resolves to a status, which mayReadContacts turns into yes or no.
 */
export const checkReadContactsPermission = () => checkAppPermission(AppPermission.READ_CONTACTS);

export async function requestReadContactsPermission(track: ReturnType<typeof useAnalyticsTrack>) {
  // Sent before the request, so one that never gets an answer is still counted.
  void track('RequestContactsPermission');
  // The fallbacks apply only to a text that is null or undefined.
  const status = await requestAppPermission(
    AppPermission.READ_CONTACTS,
    templateTs1('contactsPermissionAndroidHeader') ?? '',
    templateTs1('contactsPermissionAndroidSubHeader') ?? '',
  );
  void track('ContactsPermissionResponse', { status });
  return status;
}
