/*
 * Types the parameters of each page on the way to the card, once for the stack of signed-in
 * customers and once for people who aren't signed in. Page names are more than labels here:
 * useShowDecision puts one together from the stack's name, the decision's page and "Screen", and
 * CreditCardApplicationStack turns an offer page's name into that of its accepted page. Both work
 * on plain strings, so a route renamed in one place only can slip past the type checker.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AuthForOnboardingParams } from '@/components/onboarding/auth/routes';
import type { CreditCardApplicationFlow } from '@/domain/creditCard/application/endpoints';

/** For customers who are signed in. Who they are is asked ("NonKyc") or on file already ("Kyc"). */
export type CreditCardInAppOnboardingRoutes = {
  CreditCardInAppOnboardingInterstitialScreen:
    | { creditCardApplicationFlow?: CreditCardApplicationFlow }
    | undefined;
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

/**
 * The in-app stack as one route of a parent navigator. The parameters can name an inner page, such
 * as { screen: 'CreditCardInAppOnboardingOfferScreen' }, together with that page's own.
 */
export type CreditCardInAppOnboardingStackRoutes = {
  CreditCardInAppOnboarding: NavigatorScreenParams<CreditCardInAppOnboardingRoutes> | undefined;
};

/** What a link says of whoever it brings. */
export type CreditCardLandingParams = {
  grvCode?: string;
  /** Under which the retail partner told what it knows of them. */
  grvTransactionId?: string;
  partner?: string;
  creditCardApplicationFlow?: CreditCardApplicationFlow;
  creditCardQuickscreenUserId?: string;
  creditCardQuickscreenSig?: string;
};

/** For people who aren't signed in, most of whom are new. */
export type CreditCardOnboardingRoutes = {
  CreditCardOrganicOnboardingLandingScreen: CreditCardLandingParams | undefined;
  CreditCardOnboardingInterstitialScreen: undefined;
  CreditCardOnboardingNameScreen: undefined;
  CreditCardOnboardingFOOCScreen: undefined;
  AuthForOnboarding: AuthForOnboardingParams;
  /**
   * Unlike its neighbours it has no undefined variant, so whoever opens it must say whether the
   * name is shown.
   */
  CreditCardOrganicOnboardingProfileInformationNonKycScreen: { showName: boolean };
  CreditCardOrganicOnboardingPersonalInformationNonKycScreen: undefined;
  CreditCardOnboardingVerifySSNScreen: undefined;
  CreditCardOrganicOnboardingPersonalInformationKycScreen: undefined;
  CreditCardOrganicOnboardingProfileInformationKycScreen: undefined;
  CreditCardOnboardingVerifyIdentityScreen: undefined;
  /**
   * Swapping "Offer" for "Accepted" in this name must give CreditCardOnboardingAcceptedScreen, the
   * page that showCard opens.
   */
  CreditCardOnboardingOfferScreen: undefined;
  CreditCardOnboardingAcceptedScreen: undefined;
  CreditCardOnboardingDeclinedScreen: undefined;
  CreditCardOnboardingCallStepUpScreen: undefined;
  CreditCardOnboardingSetPasscodeScreen: undefined;
};
