/*
 * Wires shared templates for the identity checks and the endings of an application to the newcomer
 * routes. A confirmed SSN leads on to the KYC questions, an identity check hands its outcome to
 * useShowDecision, and the endings report to useOnboardingComplete. The screens keep no state of
 * their own; what differs between them is mainly the callbacks they pass.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplication } from '@/domain/creditCard/application/applicationSelectors';
import {
  CreditCardOnboardingCallStepUpTemplate,
  CreditCardOnboardingDeclinedTemplate,
} from '../endings/SupportEnding';
import { VerifyIdentity } from '../identity/VerifyIdentity';
import { VerifySSN } from '../identity/VerifySSN';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useShowDecision } from '../stack/useShowDecision';
import { useOnboardingComplete } from './useOnboardingComplete';

export const CreditCardOnboardingVerifySSNScreen = ({
  navigation,
}: NativeStackScreenProps<CreditCardOnboardingRoutes, 'CreditCardOnboardingVerifySSNScreen'>) => (
  <VerifySSN
    onVerified={() =>
      navigation.navigate('CreditCardOrganicOnboardingPersonalInformationKycScreen')
    }
    testID="credit-card"
  />
);

/**
 * Leaving the check ends the same way as the page that asks for a call: both run onCallStepUp.
 */
export const CreditCardOnboardingVerifyIdentityScreen = () => (
  <VerifyIdentity
    onDecided={useShowDecision('CreditCardOnboarding')}
    onLeave={useOnboardingComplete().onCallStepUp}
    loggerNamespace="CreditCardOnboardingVerifyIdentityScreen"
    testID="credit-card-onboarding-verify-identity"
  />
);

export const CreditCardOnboardingDeclinedScreen = () => (
  <CreditCardOnboardingDeclinedTemplate
    onContinue={useOnboardingComplete().onDeclined}
    testID="credit-card"
  />
);

/**
 * With no application in the store, the template gets an undefined phone number.
 */
export const CreditCardOnboardingCallStepUpScreen = () => (
  <CreditCardOnboardingCallStepUpTemplate
    phoneNumber={useAppSelector(selectCreditCardApplication)?.phone_number}
    onContinue={useOnboardingComplete().onCallStepUp}
    testID="credit-card"
  />
);
