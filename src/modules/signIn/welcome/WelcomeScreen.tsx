import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useLoadingAwareBooleanFlag } from '@/core/flags/booleanFlags';
import { FeatureFlagContext } from '@/core/flags/FeatureFlagProvider';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { useLoader } from '@/core/loader/useLoader';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { markFirstUsableScreen } from '@/core/navigation/firstScreen';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { clearPartner, clearProductIntent } from '@/core/onboarding/onboardingSlice';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { beginAnew } from '@/core/signIn/unfinishedSignUp';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { WelcomePresentationV2 } from './WelcomePresentationV2';

export const loadPhoneNumberScreen = () =>
  import('../code/StartPhonePasswordlessScreen').then(
    (module) => module.StartPhonePasswordlessScreen,
  );

export function WelcomeScreen() {
  const { navigate } = useNavigation();
  const startOnboarding = useStartOnboarding();
  const forgetCard = useForgetCard();
  const openTestTools = useOpener()(['TestAccountCreation']);
  const isNewPresentation = useLoadingAwareBooleanFlag('new-front-door-presentation')();
  useFrontPorchLoadEvent(isNewPresentation);
  useScreenFocusTimer('Welcome');
  useEffect(() => markFirstUsableScreen(loadPhoneNumberScreen), []);

  return (
    <WelcomePresentationV2
      isFrontDoorV3Enabled={isNewPresentation}
      onJoinPress={() => {
        forgetCard();
        startOnboarding();
      }}
      onSignInPress={() => {
        forgetCard();
        beginAnew();
        navigate('StartPhonePasswordless', { phoneNumber: '' });
      }}
      onSignInLongPress={openTestTools}
    />
  );
}

/** Who went back from the credit card's application to this page doesn't come for the card any more. */
function useForgetCard() {
  const dispatch = useAppDispatch();
  const getProductIntent = useLazySelector(selectProductIntent);
  return () => {
    if (getProductIntent() !== PRODUCT_TYPES.VANTU_CREDIT_CARD) return;
    dispatch(clearPartner());
    dispatch(clearProductIntent());
  };
}

/** Newcomers choose a product first where each product signs them up itself; whether it does has to be known. */
function useStartOnboarding() {
  const { navigate } = useNavigation();
  const { ldFlagsInitialized } = useContext(FeatureFlagContext);
  const [isWanted, setIsWanted] = useState(false);
  useLoader({ isLoading: isWanted && !ldFlagsInitialized, skipDelay: true });
  const getIsV2Enabled = useLazyGetLDFlag('onboarding-front-door-v2', false);
  const getIsFrontDoorEnabled = useLazyGetLDFlag('onboarding-fe-front-door-enabled', false);
  const start = useEffectEvent(() => {
    setIsWanted(false);
    beginAnew({ goesOnAfterReload: true });
    navigate(
      'Onboarding',
      getIsV2Enabled() && getIsFrontDoorEnabled()
        ? { screen: 'OnboardingFrontDoorV2Screen' }
        : { screen: 'StartPhonePasswordlessOnboardingScreen', params: { phoneNumber: '' } },
    );
  });
  useEffect(() => {
    if (isWanted && ldFlagsInitialized) start();
  }, [isWanted, ldFlagsInitialized]);
  return () => setIsWanted(true);
}

/** Tells analytics which of the two presentations the customer was greeted with. */
function useFrontPorchLoadEvent(isNewFrontDoorPresentationEnabled: boolean) {
  const Version = isNewFrontDoorPresentationEnabled ? 2 : 1;
  const loaded = useMemo(() => ({ status: 'loaded' as const, properties: { Version } }), [Version]);
  useLoadEvent('FrontPorchScreen', loaded);
}
