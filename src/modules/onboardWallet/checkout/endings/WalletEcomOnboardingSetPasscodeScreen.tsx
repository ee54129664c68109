import { WalletSetPasscodeScreen } from '../../organic/proof/WalletSetPasscodeScreen';
import { WalletOnboardingProgressBar } from '../../stack/progress';

export const WalletEcomOnboardingSetPasscodeScreen = () => (
  <WalletSetPasscodeScreen HeaderTitle={WalletOnboardingProgressBar} showWalletDealsBanner />
);
