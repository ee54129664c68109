import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

/** For whoever signed in with another number than the loan was started with. */
export function PosLoanOnboardingUnassociatedUserModal() {
  const { open } = useNextPosLoanPage();
  return (
    <SpeedBumpModal
      isVisible
      product="Loans"
      header={templateTs1('posLoanOnboardingPhoneNumberErrorModalHeader')}
      subheader={templateTs1('posLoanOnboardingPhoneNumberErrorModalSubheader')}
      primaryButton={templateTs1('close')}
      onPrimaryPress={() => open({ name: 'PosLoanOnboardingStartPasswordlessScreen' }, 'alone')}
      testID="unassociated-pos-loan-user-error-modal"
    />
  );
}
