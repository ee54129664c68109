/*
 * Declares the screens of the in-app application with the parameters each accepts, and adds their
 * stack to React Navigation's global route list. Screens and hooks take their navigation types
 * from here. The names also matter at run time: useShowDecision joins a prefix, a page and
 * "Screen" into a route name, so a rename has to be carried through there.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';

/** For customers who are signed in. Who they are is asked ("NonKyc") or on file already ("Kyc"). */
export type CreditCardInAppOnboardingRoutes = {
  CreditCardInAppOnboardingInterstitialScreen:
    | { creditCardApplicationFlow?: CreditCardApplicationFlow }
    | undefined;
  /**
   * The parameters may be left out altogether, hence the undefined beside the object.
   */
  CreditCardInAppOnboardingFOOCScreen: { goBack?: boolean } | undefined;
  CreditCardInAppOnboardingVerifySSNScreen: undefined;
  CreditCardInAppOnboardingPersonalInformationKycScreen: undefined;
  CreditCardInAppOnboardingProfileInformationKycScreen: undefined;
  CreditCardInAppOnboardingProfileInfoNonKycScreen: undefined;
  CreditCardInAppOnboardingPersonalInformationNonKycScreen: undefined;
  CreditCardInAppOnboardingOfferScreen: undefined;
  CreditCardInAppOnboardingVerifyIdentityScreen: undefined;
  CreditCardInAppOnboardingAcceptedScreen: undefined;
  CreditCardInAppOnboardingDeclinedScreen: undefined;
  CreditCardInAppOnboardingCallStepUpScreen: undefined;
};

export type CreditCardInAppOnboardingStackRoutes = {
  CreditCardInAppOnboarding: NavigatorScreenParams<CreditCardInAppOnboardingRoutes> | undefined;
};

/**
 * Merges into the library's own interface, which types useNavigation where it is called without a
 * type argument.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends CreditCardInAppOnboardingStackRoutes {}
  }
}
