import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useLoadingAwareBooleanFlag } from '@/core/flags/booleanFlags';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { markFirstUsableScreen } from '@/core/navigation/firstScreen';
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

/** Tells analytics which of the two presentations the customer was greeted with. */
function useFrontPorchLoadEvent(isNewFrontDoorPresentationEnabled: boolean) {
  const Version = isNewFrontDoorPresentationEnabled ? 2 : 1;
  const loaded = useMemo(() => ({ status: 'loaded' as const, properties: { Version } }), [Version]);
  useLoadEvent('FrontPorchScreen', loaded);
}
