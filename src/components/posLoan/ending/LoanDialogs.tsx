import { StackActions, useNavigation } from '@react-navigation/native';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanHeld } from '@/domain/posLoan/posLoanSelectors';
import '@/components/onboarding/strings';
import './strings';

const LEAVING = {
  none: 'posLoanExitWithoutLoanText',
  maybe: 'posLoanExitInDoubtText',
  loan: 'posLoanExitWithLoanText',
  barcode: 'posLoanExitWithBarcodeText',
} as const satisfies Record<LoanHeld, string>;

/** Asks whoever closes the application whether they mean it. */
export function LeaveLoanDialog({ held, onLeave }: { held: LoanHeld; onLeave: () => void }) {
  const navigation = useNavigation();
  return (
    <SpeedBumpModal
      isVisible
      product="Loans"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={templateTs1(LEAVING[held])}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={onLeave}
      onSecondaryPress={() => navigation.dispatch(StackActions.pop())}
      testID="onboarding-exit-speedbump"
    />
  );
}

/** After half an hour the shopper begins anew at the shop's: somebody else may sit there by then. */
export const LoanExpiredDialog = ({ onLeave }: { onLeave: () => void }) => (
  <SpeedBumpModal
    isVisible
    product="Loans"
    header={templateTs1('posLoanOnboardingSessionTimeoutModalHeader')}
    subheader={templateTs1('posLoanOnboardingSessionTimeoutModalSubheader')}
    primaryButton={templateTs1('posLoanOnboardingBackToGrovane')}
    onPrimaryPress={onLeave}
    testID="pos-loan-onboarding-session-expired-speedbump"
  />
);

/** For whoever signed in with another number than the loan was started with. */
export const OtherNumberDialog = ({ onClose }: { onClose: () => void }) => (
  <SpeedBumpModal
    isVisible
    product="Loans"
    header={templateTs1('posLoanOnboardingPhoneNumberErrorModalHeader')}
    subheader={templateTs1('posLoanOnboardingPhoneNumberErrorModalSubheader')}
    primaryButton={templateTs1('close')}
    onPrimaryPress={onClose}
    testID="unassociated-pos-loan-user-error-modal"
  />
);
