import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { leaveScreen } from '@/core/header/leaveScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';
import { useAutosaveSettings } from './useAutosaveSettings';
import { usePaycheckAutosaveNavigation } from './usePaycheckAutosaveNavigation';

/** Asks before the customer gives up the amount they chose. */
export function PaycheckAutosaveExitModal() {
  const navigation = usePaycheckAutosaveNavigation();
  const { isOn } = useAutosaveSettings();
  return (
    <SpeedBumpModal
      isVisible
      product="Savings"
      header={templateTs1('paycheckAutosaveExitHeader')}
      subheader={templateTs1(
        isOn ? 'paycheckAutosaveExitChangeSubHeader' : 'paycheckAutosaveExitSubHeader',
      )}
      primaryButton={templateTs1('paycheckAutosaveExitConfirm')}
      onPrimaryPress={() => leaveScreen(navigation, 'go-to-parent')}
      secondaryButton={templateTs1('goBack')}
      onSecondaryPress={navigation.goBack}
      testID="paycheck-autosave-exit"
    />
  );
}
