import { NameForm } from '@/components/onboarding/NameForm';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOrganicNameStep } from './useOrganicNameStep';
import '@/components/onboarding/strings';

export const WalletOrganicOnboardingFirstLastNameScreen = () => (
  <NameForm
    headerText={templateTs1('onboardingFirstLastNameTitle')}
    subheaderText={templateTs1('editNameSubtitle')}
    buttonText={templateTs1('continue')}
    autoCapitalize="words"
    onSubmit={useOrganicNameStep()}
    product="Wallet"
    backgroundColor="backgroundSecondary"
    testID="wallet-name"
  />
);
