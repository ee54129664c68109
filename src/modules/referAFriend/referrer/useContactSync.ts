import { useEffect, useEffectEvent } from 'react';
import { checkAppPermission, requestAppPermission } from '@/core/device/appPermissions';
import { openAppSettings } from '@/core/device/openAppSettings';
import { useModal } from '@/core/hooks/useModal';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { syncDeviceContacts } from '@/domain/vantuToVantu/contacts/syncDeviceContacts';
import { AppPermission } from '@/platform/permissions/AppPermission';
import './strings';

type Status = Awaited<ReturnType<typeof checkAppPermission>>;

/** "limited" lets the app see those whom the customer picked. */
const mayRead = (status: Status) => status === 'granted' || status === 'limited';

/** Reads the contacts at once where the app may, and otherwise when the customer asks for it. */
export function useContactSync() {
  const store = useAppStore();
  const declined = useModal();
  const sync = useAsyncLoader(() => syncDeviceContacts(store));

  const syncIfPermitted = useEffectEvent(async () => {
    if (mayRead(await checkAppPermission(AppPermission.READ_CONTACTS))) {
      await syncDeviceContacts(store, { isAutomatic: true });
    }
  });
  useEffect(() => void syncIfPermitted(), []);

  async function syncContacts() {
    let status = await checkAppPermission(AppPermission.READ_CONTACTS);
    if (!mayRead(status)) {
      status = await requestAppPermission(
        AppPermission.READ_CONTACTS,
        templateTs1('referrerContactsPermissionHeader'),
        templateTs1('referrerContactsPermissionText'),
      );
    }
    if (status === 'blocked') declined.open();
    if (!mayRead(status) || (await sync())) return;
    store.dispatch(
      showErrorModal({
        product: 'Cash',
        headerText: templateTs1('referrerContactsFailedHeader'),
        subheaderText: templateTs1('referrerContactsFailedText'),
      }),
    );
  }

  const declinedModal = {
    isVisible: declined.isVisible,
    product: 'Cash' as const,
    header: templateTs1('referrerContactsDeclinedHeader'),
    subHeader: templateTs1('referrerContactsDeclinedText'),
    onOpenSettingsPress: () => {
      declined.close();
      openAppSettings();
    },
    onCancelPress: declined.close,
  };
  return { syncContacts, declinedModal };
}
