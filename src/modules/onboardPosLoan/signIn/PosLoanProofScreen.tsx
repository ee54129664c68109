import { ExistingAccountBase } from '@/components/onboarding/auth/ExistingAccountBase';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

/** For shoppers whose account asks for more than the code: a passcode, or digits of the tax id. */
export function PosLoanProofScreen() {
  const { open } = useNextPosLoanPage();
  return (
    <ExistingAccountBase
      onSuccess={async () => open({ name: 'PosLoanOnboardingStartApplicationScreen' })}
      testID="pos-loan-onboarding-proof"
    />
  );
}
