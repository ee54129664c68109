/*
 * Answers whether contacts can be synced at all and whether the app may read them. Availability
 * and permission are separate questions, and a caller needs a yes to both before it reads.
 */
import type { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import {
  type AppPermissionStatus,
  checkAppPermission,
  requestAppPermission,
} from '@/core/device/appPermissions';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { isWeb } from '@/platform/os';
import { AppPermission } from '@/platform/permissions/AppPermission';
import './strings';

/** There is an address book, and the back end takes it. */
export function useIsContactSyncingEnabled({ skip = false } = {}): boolean {
  // A skipped check answers false, whatever the flags hold.
  const { flags } = useBankingFeaturesAvailability({ skip });
  return !skip && !isWeb() && isBankingFeatureAvailable(flags.CONTACT_SYNC);
}

/** "limited" lets the app see those whom the customer picked. */
export const mayReadContacts = (status: AppPermissionStatus) =>
  status === 'granted' || status === 'limited';

/**
 * Only looks up the status; asking the customer is left to the function below.
 */
export const checkReadContactsPermission = () => checkAppPermission(AppPermission.READ_CONTACTS);

export async function requestReadContactsPermission(track: ReturnType<typeof useAnalyticsTrack>) {
  // Tracking isn't awaited, so slow analytics can't hold up the request.
  void track('RequestContactsPermission');
  const status = await requestAppPermission(
    AppPermission.READ_CONTACTS,
    templateTs1('contactsPermissionAndroidHeader'),
    templateTs1('contactsPermissionAndroidSubHeader'),
  );
  // Not reached if the request throws; the error goes to the caller.
  void track('ContactsPermissionResponse', { status });
  return status;
}
