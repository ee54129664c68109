/*
 * Brings the phone's contacts to the back end when the customer asks, and reports how that ended.
 * The permission is checked first and asked for only when contacts can't be read yet; the sync
 * itself runs inside a loader. A blocked permission opens the dialog whose props are returned
 * beside the function, so the caller has to render them.
 */
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { openAppSettings } from '@/core/device/openAppSettings';
import { useModal } from '@/core/hooks/useModal';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { contactsSyncLogger as log } from '@/domain/vantuToVantu/contacts/contactsSyncLogger';
import { syncDeviceContacts } from '@/domain/vantuToVantu/contacts/syncDeviceContacts';
import { useCompleteExternalSendOnboarding } from '../onboarding/useCompleteOnboarding';
import {
  checkReadContactsPermission,
  mayReadContacts,
  requestReadContactsPermission,
} from './contactsAccess';
import './strings';

/** "refused" is the customer's own no; of "blocked" and "failed" they have been told. */
type SyncOutcome = 'synced' | 'refused' | 'blocked' | 'failed';

/** The sync that the customer asks for, with the props of the dialog for a blocked permission. */
export function useSyncContactsOnRequest(options: { completeExternalSendOnboarding: boolean }) {
  const store = useAppStore();
  const track = useAnalyticsTrack();
  const declined = useModal();
  const completeExternalSendOnboarding = useCompleteExternalSendOnboarding();

  // Onboarding is completed only after a sync that succeeded, and the result stays that of the
  // sync.
  const sync = useAsyncLoader(async () => {
    const isSynced = await syncDeviceContacts(store);
    if (isSynced && options.completeExternalSendOnboarding) await completeExternalSendOnboarding();
    return isSynced;
  });

  async function syncContacts(): Promise<SyncOutcome> {
    let status = await checkReadContactsPermission();
    // The answer to the request replaces the checked status, so the tests below judge the newest
    // one.
    if (!mayReadContacts(status)) status = await requestReadContactsPermission(track);
    if (status === 'blocked') {
      log.onReadContactsFail();
      declined.open();
      return 'blocked';
    }
    // Three cases pass this point: "denied" ends quietly as "refused", while another unreadable
    // status and a sync that did not succeed both go on to the error modal.
    if (!mayReadContacts(status)) log.onDevicePermissionError(new Error(`Status: ${status}`));
    else if (await sync()) return 'synced';
    if (status === 'denied') return 'refused';
    store.dispatch(
      showErrorModal({
        product: 'Cash',
        headerText: templateTs1('contactsSyncFailedHeader'),
        subheaderText: templateTs1('contactsSyncFailedSubHeader'),
      }),
    );
    return 'failed';
  }

  const declinedModal = {
    isVisible: declined.isVisible,
    product: 'Cash' as const,
    header: templateTs1('contactsPermissionDeclinedHeader'),
    subHeader: templateTs1('contactsPermissionDeclinedSubHeader'),
    onOpenSettingsPress: () => {
      declined.close();
      openAppSettings();
    },
    onCancelPress: declined.close,
  };
  return { syncContacts, declinedModal };
}
