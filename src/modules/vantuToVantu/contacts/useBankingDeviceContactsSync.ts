import { useEffect, useEffectEvent } from 'react';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useUserManager } from '@/core/signIn/UserManager';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserEnabledAndOnboardedForVantuToVantuSend } from '@/domain/bankingUser/bankingFeatureSelectors';
import { syncDeviceContacts } from '@/domain/vantuToVantu/contacts/syncDeviceContacts';
import {
  checkReadContactsPermission,
  mayReadContacts,
  useIsContactSyncingEnabled,
} from './contactsAccess';

/**
 * Keeps the contacts of a customer who pays people up to date: after signing in, and on every
 * return to the app. It never asks for the permission and never shows a failure.
 */
export function useBankingDeviceContactsSync(options: { onPriorToAutomaticSync?: () => void }) {
  const store = useAppStore();
  const { isBootstrapped } = useUserManager();
  const isOnboarded = useAppSelector(selectUserEnabledAndOnboardedForVantuToVantuSend);
  const isEnabled = useIsContactSyncingEnabled({ skip: !isBootstrapped || !isOnboarded });

  async function syncIfPermitted() {
    if (!isEnabled || !mayReadContacts(await checkReadContactsPermission())) return;
    await syncDeviceContacts(store, {
      isAutomatic: true,
      onPriorToSync: options.onPriorToAutomaticSync,
    });
  }

  const onEnabled = useEffectEvent(syncIfPermitted);
  useEffect(() => {
    if (isEnabled) void onEnabled();
  }, [isEnabled]);
  useAppStateChange({ onForeground: syncIfPermitted });
}
