import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { useAccountRecoveryNavigation } from './useAccountRecoveryNavigation';
import { useExitFromAccountRecovery } from './useExitFromAccountRecovery';
import './strings';

/** Asks whether the customer really leaves. */
export function AccountRecoveryExitSpeedBumpModal() {
  const { goBack } = useAccountRecoveryNavigation();
  const { exitFromAccountRecovery } = useExitFromAccountRecovery();
  return (
    <SpeedBumpModal
      isVisible
      product={useGetProduct().uiProduct}
      header={templateTs1('accountRecoveryMergeExitSpeedbumpHeader')}
      subheader={templateTs1('accountRecoveryMergeExitSpeedbumpSubheader')}
      primaryButton={templateTs1('exitScreenConfirmDialogConfirmButton')}
      onPrimaryPress={exitFromAccountRecovery}
      secondaryButton={templateTs1('exitScreenConfirmDialogCancelButton')}
      onSecondaryPress={goBack}
      onClosePress={goBack}
      testID="account-recovery-exit"
    />
  );
}
