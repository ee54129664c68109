import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import '../strings';

/** After half an hour the shopper begins anew at the partner's: somebody else may sit there by then. */
export function PosLoanOnboardingSessionExpiredModal() {
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  return (
    <SpeedBumpModal
      isVisible
      product="Loans"
      header={templateTs1('posLoanOnboardingSessionTimeoutModalHeader')}
      subheader={templateTs1('posLoanOnboardingSessionTimeoutModalSubheader')}
      primaryButton={templateTs1('posLoanOnboardingBackToGrovane')}
      onPrimaryPress={() => void exitOnboarding()}
      testID="pos-loan-onboarding-session-expired-speedbump"
    />
  );
}
