import { useAppSelector } from '@/core/store/hooks';
import { selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend } from '@/domain/bankingUser/bankingFeatureSelectors';
import { SyncContactsPage } from '../contacts/SyncContactsPage';
import { useCompleteVantuToVantuOnboarding } from './useCompleteOnboarding';

/** The last step before the customer can pay people, with their contacts or without. */
export function VantuToVantuOnboardingSyncContactsScreen() {
  const completeOnboarding = useCompleteVantuToVantuOnboarding('VantuToVantuSyncContactsScreen');
  const isExternalSendOpen = useAppSelector(
    selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend,
  );
  return (
    <SyncContactsPage
      completeExternalSendOnboarding={isExternalSendOpen}
      onDone={completeOnboarding}
      testID="vantu-to-vantu-onboarding-sync-contacts"
    />
  );
}
