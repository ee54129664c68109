import { ExistingAccountBase } from '@/components/onboarding/auth/ExistingAccountBase';
import { useOpenFirstStep } from './useOpenFirstStep';

/** For shoppers whose account asks for more than the code: a passcode, or digits of the tax id. */
export const WalletEcomProofScreen = () => (
  <ExistingAccountBase
    onSuccess={useOpenFirstStep()}
    backgroundColor="backgroundPrimary"
    testID="wallet-ecom-proof"
  />
);
