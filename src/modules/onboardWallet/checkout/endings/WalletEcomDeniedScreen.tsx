import { useNavigation } from '@react-navigation/native';
import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOnboardingState, usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import '../../strings';

/** The end of an application that was declined in a partner's checkout, which hears of it. */
export function WalletEcomDeniedScreen() {
  const navigation = useNavigation();
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  const { clearSessionAndOnboardingState } = useOnboardingState();
  const postWebEvent = usePostWebEvent();
  useDisableBackNavigation();
  const leave = () => {
    postWebEvent('FAILED_DECLINED');
    clearSessionAndOnboardingState();
    popStackAndReturnToWelcomePage(navigation);
  };
  return (
    <GenericWalletDeniedScreen
      buttonText={templateTs1(
        isCrewline ? 'tamloCrewlineCrossSellReturnButton' : 'tamloBackToGrovaneButton',
      )}
      onPress={leave}
    />
  );
}
