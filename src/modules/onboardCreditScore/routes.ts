import type { AuthForOnboardingParams } from '@/components/onboarding/auth/routes';
import type { FormAddress } from '@/core/forms/address/addressShapes';

/** The page for a passcode, which has a name of its own in each stack. */
export type PasscodeScreen =
  'CreditScoreOnboardingSetPasscodeScreen' | 'CreditScoreSetPasscodeScreen';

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
  CreditScoreOnboardingWebApplicationApprovedScreen: { passcodeScreen: PasscodeScreen };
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
  CreditScoreOnboardingWebApplicationApprovedScreen: { passcodeScreen: PasscodeScreen };
  CreditScoreSetPasscodeScreen: undefined;
  CreditScoreOnboardingDeclinedScreen: undefined;
  CreditScoreOnboardingExistingUserScreen: undefined;
  CreditScoreOnboardingGenericErrorScreen: undefined;
};
