import type { NavigatorScreenParams } from '@react-navigation/native';
import type { AuthForOnboardingParams } from '@/components/onboarding/auth/routes';
import type { ContactInfo } from '@/components/onboarding/banking/BankingContactInfoStep';

type SetPasscodeParams =
  | {
      /** The customer has an account already, so there is nothing to wait for. */
      skipPollBankingEnrollment?: boolean;
    }
  | undefined;

/** `email` is the one on file of the account that the applicant has already, with most of it hidden. */
type RecoveryParams = { email: string };
/** In E.164 form. */
type PhoneCodeParams = { phoneNumber: string };

/** Opening a checking account, for someone who isn't signed in. */
export type OnboardBankingRoutes = {
  OnboardBankingWelcomeInterstitial: undefined;
  OnboardBankingName: undefined;
  AuthForOnboarding: AuthForOnboardingParams;
  OnboardBankingContactInfo: undefined;
  OnboardBankingIdentityInterstitial: undefined;
  OnboardBankingIdentity: undefined;
  OnboardBankingSetPasscode: SetPasscodeParams;
  OnboardBankingEnterPasscode: undefined;
  OnboardBankingApplicationDenied: undefined;
  OnboardBankingApplicationError: undefined;
  OnboardBankingManualReview: undefined;
  OnboardBankingStartIdentityVerification: undefined;
  OnboardBankingVerifyName: undefined;
  OnboardBankingVerifyDOB: undefined;
  OnboardBankingVerifySSN: undefined;
  OnboardBankingRecoveryInterstitial: RecoveryParams;
  OnboardBankingRecoveryInitialOTP: RecoveryParams;
  OnboardBankingRecoveryEmailOTP: RecoveryParams;
  OnboardBankingRecoveryEditPhone: undefined;
  OnboardBankingRecoveryPhoneOTP: PhoneCodeParams;
  OnboardBankingReferAFriendSuccess: undefined;
};

/** The same for a shopper of the retail partner, up to the question of who they are. */
export type GrovaneShopperRoutes = {
  GrovaneShopperName: undefined;
  AuthForOnboarding: AuthForOnboardingParams;
  GrovaneShopperContactInfo: undefined;
  GrovaneShopperIdentityInterstitial: ContactInfo;
};

/** And for a customer of another product, over the signed-in app. */
export type InAppOnboardBankingRoutes = {
  InAppOnboardBankingInterstitial: undefined;
  InAppOnboardBankingName: undefined;
  InAppOnboardBankingContactInfo: undefined;
  InAppOnboardBankingIdentityInterstitial: undefined;
  InAppOnboardBankingIdentity: undefined;
  InAppOnboardBankingSetPasscode: SetPasscodeParams;
  InAppOnboardBankingApplicationDenied: undefined;
  InAppOnboardBankingApplicationError: undefined;
  InAppOnboardBankingManualReview: undefined;
  InAppOnboardBankingStartIdentityVerification: undefined;
  InAppOnboardBankingVerifyName: undefined;
  InAppOnboardBankingVerifyDOB: undefined;
  InAppOnboardBankingVerifySSN: undefined;
  InAppOnboardBankingRecoveryInterstitial: RecoveryParams;
  InAppOnboardBankingRecoveryInitialOTP: RecoveryParams;
  InAppOnboardBankingRecoveryEmailOTP: RecoveryParams;
  InAppOnboardBankingRecoveryEditPhone: undefined;
  InAppOnboardBankingRecoveryPhoneOTP: PhoneCodeParams;
};

export type InAppOnboardBankingStackRoutes = {
  InAppOnboardBanking: NavigatorScreenParams<InAppOnboardBankingRoutes> | undefined;
};
