import type { AuthForOnboardingParams } from '@/components/onboarding/auth/routes';
import type { FormAddress } from '@/core/forms/address/addressShapes';

type Phone = { prefilledPhoneNumber?: string } | undefined;

/** For newcomers, and for those whom the workplace product sends. */
export type CreditScoreOnboardingRoutes = {
  CreditScoreOnboardingWelcomeInterstitialScreen: undefined;
  CreditScoreOnboardingFirstLastNameScreen: Phone;
  CreditScoreOnboardingCREWLINESetupScreen: Phone;
  AuthForOnboarding: AuthForOnboardingParams;
  CreditScoreOnboardingContactInfoScreen: undefined;
  CreditScoreOnboardingInterstitialVerifyScreen: undefined;
  CreditScoreOnboardingIdentityScreen: undefined;
  CreditScoreCrossSellIdentityScreen: undefined;
  CreditScoreOnboardingReviewScreen: undefined;
  CreditScoreOnboardingSetPasscodeScreen: undefined;
  CreditScoreOnboardingCREWLINEApplicationApprovedScreen: undefined;
  CreditScoreOnboardingDeclinedScreen: undefined;
  ExistingUserSetPasscodeScreen: undefined;
  CreditScoreOnboardingExistingUserScreen: undefined;
  CreditScoreOnboardingVantageScoreInfoScreen: undefined;
};

/** For those of whom something is known, in the onboarding that all products share. */
export type CreditScoreProfileRoutes = {
  CreditScoreOnboardingStartApplicationScreen: undefined;
  CreditScoreOnboardingHomeAddressSearchScreen: undefined;
  CreditScoreOnboardingEditHomeAddressScreen:
    | { address?: FormAddress; editMode?: boolean }
    | undefined;
  CreditScoreOnboardingConfirmHomeAddressScreen: undefined;
  CreditScoreOnboardingIdentityScreen: { editMode?: boolean } | undefined;
  CreditScoreOnboardingReviewScreen: undefined;
  CreditScoreSetPasscodeScreen: undefined;
  CreditScoreOnboardingDeclinedScreen: undefined;
  CreditScoreOnboardingExistingUserScreen: undefined;
  CreditScoreOnboardingGenericErrorScreen: undefined;
};
