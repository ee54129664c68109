import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useLeavePocket } from './useLeavePocket';
import { useSavePocketNavigation } from './useSavePocketNavigation';
import './strings';

/** Asks before the customer gives up a goal that isn't made yet. */
export function SavePocketExitModal() {
  const { goBack } = useSavePocketNavigation();
  const inDoubt = usePaymentInDoubt({ to: 'accounts' });
  return (
    <SpeedBumpModal
      isVisible
      product="Savings"
      header={templateTs1('savePocketExitModalHeader')}
      subheader={inDoubt ?? templateTs1('savePocketExitModalSubheader')}
      primaryButton={templateTs1('yes')}
      onPrimaryPress={useLeavePocket()}
      secondaryButton={templateTs1('no')}
      onSecondaryPress={goBack}
      testID="save-pocket-exit"
    />
  );
}
