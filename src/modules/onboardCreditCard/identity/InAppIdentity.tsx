import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { CreditCardInAppOnboardingRoutes } from '../routes';
import { leaveInAppApplication } from '../stack/leaveInAppApplication';
import { useShowDecision } from '../stack/useShowDecision';
import { VerifyIdentity } from './VerifyIdentity';
import { VerifySSN } from './VerifySSN';

export const CreditCardInAppOnboardingVerifySSNScreen = ({
  navigation,
}: NativeStackScreenProps<
  CreditCardInAppOnboardingRoutes,
  'CreditCardInAppOnboardingVerifySSNScreen'
>) => (
  <VerifySSN
    onVerified={() => navigation.navigate('CreditCardInAppOnboardingPersonalInformationKycScreen')}
    testID="credit-card-in-app"
  />
);

export const CreditCardInAppOnboardingVerifyIdentityScreen = ({
  navigation,
}: NativeStackScreenProps<
  CreditCardInAppOnboardingRoutes,
  'CreditCardInAppOnboardingVerifyIdentityScreen'
>) => (
  <VerifyIdentity
    onDecided={useShowDecision('CreditCardInAppOnboarding')}
    onLeave={() => leaveInAppApplication(navigation)}
    loggerNamespace="CreditCardInAppOnboardingVerifyIdentityScreen"
    testID="credit-card-in-app-onboarding-verify-identity"
  />
);
