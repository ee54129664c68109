import { useNavigation } from '@react-navigation/native';
import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOnboardingState } from '@/domain/onboarding/useOnboardingState';

/** For those who came on their own; there is no partner to tell. */
export function TamloDeniedScreen() {
  const navigation = useNavigation();
  const { clearSessionAndOnboardingState } = useOnboardingState();
  useDisableBackNavigation();
  const leave = () => {
    clearSessionAndOnboardingState();
    popStackAndReturnToWelcomePage(navigation);
  };
  return <GenericWalletDeniedScreen buttonText={templateTs1('done')} onPress={leave} />;
}
