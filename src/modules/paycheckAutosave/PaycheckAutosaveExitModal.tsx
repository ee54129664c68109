import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { leaveScreen } from '@/core/header/leaveScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';
import { usePaycheckAutosaveNavigation } from './usePaycheckAutosaveNavigation';

/** Asks before the customer gives up the amount they chose. */
export function PaycheckAutosaveExitModal() {
  const navigation = usePaycheckAutosaveNavigation();
  return (
    <SpeedBumpModal
      isVisible
      product="Savings"
      header={templateTs1('paycheckAutosaveExitHeader')}
      subheader={templateTs1('paycheckAutosaveExitSubHeader')}
      primaryButton={templateTs1('paycheckAutosaveExitConfirm')}
      onPrimaryPress={() => leaveScreen(navigation, 'go-to-parent')}
      secondaryButton={templateTs1('goBack')}
      onSecondaryPress={navigation.goBack}
      testID="paycheck-autosave-exit"
    />
  );
}
