import {
  ButtonsContainer,
  PrimaryButton,
  TertiaryButton,
} from 'vantu-ui/organisms/interstitial/footer';
import { PermissionDeclinedModal } from '@/core/dialogs/PermissionDeclinedModal';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useSyncContactsOnRequest } from './useSyncContactsOnRequest';
import './strings';

export interface SyncContactsButtonsProps {
  completeExternalSendOnboarding: boolean;
  /** Leads on: after the sync, and when the customer would rather not. */
  onDone: () => unknown;
  skipLabel?: string;
  testID: string;
}

/** After a failure or a blocked permission the customer stays, to try again or to go on without. */
export function SyncContactsButtons(props: SyncContactsButtonsProps) {
  const { onDone, skipLabel = templateTs1('syncContactsSkipButton'), testID } = props;
  const { syncContacts, declinedModal } = useSyncContactsOnRequest(props);
  const alone = useOneAtATime();
  const syncAndGoOn = async () => {
    const outcome = await syncContacts();
    if (outcome === 'synced' || outcome === 'refused') await onDone();
  };
  return (
    <ButtonsContainer>
      <PrimaryButton
        onPress={() => alone(syncAndGoOn)}
        analytics={['SyncContactsButton']}
        testID={testID}
      >
        {templateTs1('syncContactsButton')}
      </PrimaryButton>
      <TertiaryButton
        onPress={() => alone(onDone)}
        analytics={['SkipSyncContactsButton']}
        testID={testID}
      >
        {skipLabel}
      </TertiaryButton>
      <PermissionDeclinedModal {...declinedModal} />
    </ButtonsContainer>
  );
}
