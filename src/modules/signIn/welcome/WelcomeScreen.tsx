import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLoadingAwareBooleanFlag } from '@/core/flags/useLoadingAwareBooleanFlag';
import { useScreenFocusTimer } from '@/core/hooks/useScreenFocusTimer';
import { markFirstUsableScreen } from '@/core/navigation/firstScreen';
import { useFrontPorchLoadEvent } from './useFrontPorchLoadEvent';
import { WelcomePresentationV2 } from './WelcomePresentationV2';

export function WelcomeScreen() {
  const { navigate } = useNavigation();
  const isNewPresentation = useLoadingAwareBooleanFlag('new-front-door-presentation')();
  useFrontPorchLoadEvent(isNewPresentation);
  useScreenFocusTimer('Welcome');
  useEffect(markFirstUsableScreen, []);

  const askForPhoneNumber = (isNewCustomer: boolean) =>
    navigate('StartPhonePasswordless', { phoneNumber: '', isNewCustomer });
  return (
    <WelcomePresentationV2
      isFrontDoorV3Enabled={isNewPresentation}
      onJoinPress={() => askForPhoneNumber(true)}
      onSignInPress={() => askForPhoneNumber(false)}
    />
  );
}
