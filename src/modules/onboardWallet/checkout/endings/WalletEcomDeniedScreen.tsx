import { useNavigation } from '@react-navigation/native';
import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { useOnboardingState, usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import { useBackButtonText } from './useBackButtonText';

/** The end of an application that was declined in a partner's checkout, which hears of it. */
export function WalletEcomDeniedScreen() {
  const navigation = useNavigation();
  const buttonText = useBackButtonText();
  const { clearSessionAndOnboardingState } = useOnboardingState();
  const postWebEvent = usePostWebEvent();
  useDisableBackNavigation();
  const leave = () => {
    postWebEvent('FAILED_DECLINED');
    clearSessionAndOnboardingState();
    popStackAndReturnToWelcomePage(navigation);
  };
  return <GenericWalletDeniedScreen buttonText={buttonText} onPress={leave} />;
}
