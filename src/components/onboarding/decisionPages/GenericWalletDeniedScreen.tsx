import { templateTs1 } from '@/core/strings/templateTs1';
import { SupportPage } from './SupportPage';
import './walletStrings';

interface Props {
  buttonText: string;
  onPress: () => void;
}

/** Tells an applicant, wherever they came from, that they can't join the wallet. */
export const GenericWalletDeniedScreen = ({ buttonText, onPress }: Props) => (
  <SupportPage
    title={templateTs1('tamloOnboardingApplicationDeniedTitle')}
    subtitle={templateTs1('tamloOnboardingApplicationDeniedSubtitle1')}
    buttonText={buttonText}
    onPress={onPress}
    product="Wallet"
    analytics={['WalletDeclinedButton']}
    testID="wallet-denied-screen"
    buttonTestID="wallet-denied-button"
  />
);
