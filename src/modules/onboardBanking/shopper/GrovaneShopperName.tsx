import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Text } from 'vantu-ui/atoms/Text';
import { openUrlInBrowser } from 'vantu-ui/browser/openUrlInBrowser';
import { DisclaimerTextWithLink } from 'vantu-ui/molecules/disclaimers';
import { useStepOf } from '@/components/onboarding/ApplicationTitle';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { BankingNameStep } from '@/components/onboarding/banking/BankingNameStep';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { config } from '@/core/settings/config';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { GrovaneShopperRoutes } from '../routes';
import './strings';

const grovaneShopperLogger = new EnhancedLogger({
  namespace: 'GrovaneShopperOnboarding',
  teamTag: 'DOR',
}).setContext({ product_intent: PRODUCT_TYPES.VANTU_BANKING, feature_version: 'v2' });

export const GrovaneShopperName = () => (
  <BankingNameStep
    analyticsKey="OnboardBankingNameSubmitButton"
    onSubmit={useSignInFirst()}
    disclaimer={<Disclaimer />}
    testID="grovane-shopper-name"
  />
);

/** Gives a function that opens the sign-in, and tells it where each of its ends leads. */
function useSignInFirst() {
  const navigation = useNavigation<NavigationProp<GrovaneShopperRoutes>>();
  const dispatch = useAppDispatch();
  const { signIn } = useSessionManager();
  const auth = useAuthForOnboardingContext();
  const progress = useStepOf('AuthForOnboarding');
  const goOn = async () => {
    navigation.navigate('GrovaneShopperContactInfo');
    auth.exitAuthForOnboarding(navigation);
  };
  return () => {
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: goOn,
      onUnrecoverableError: () => void dispatch(showErrorModal()),
      onExistingUserEnteredPasscode: signIn,
      onExistingUserEnteredNonPasscodeSecondFactor: goOn,
    });
    auth.setAuthForOnboardingProduct(PRODUCT_TYPES.VANTU_BANKING);
    auth.setAuthForOnboardingLogger(grovaneShopperLogger);
    navigation.navigate('AuthForOnboarding', progress);
  };
}

const Disclaimer = () => (
  <Text>
    <DisclaimerTextWithLink
      textVariant="body-s-regular"
      disclaimerParts={[
        templateTs1('grovaneShopperNameDisclaimerPart1'),
        {
          text: templateTs1('grovaneShopperNameDisclaimerPart2'),
          url: config.VANTU_TERMS_OF_SERVICE,
          testID: 'grovane-shopper-name-disclaimer-terms-and-conditionslink',
        },
        templateTs1('grovaneShopperNameDisclaimerPart3'),
        {
          text: templateTs1('grovaneShopperNameDisclaimerPart4'),
          url: config.TAMLO_PRIVACY_POLICY,
          testID: 'grovane-shopper-name-disclaimer-privacy-policy-link',
        },
      ]}
      onPress={openUrlInBrowser}
    />
  </Text>
);
