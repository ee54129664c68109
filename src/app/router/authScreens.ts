import { CompletePhonePasswordlessScreen } from '@/modules/signIn/code/CompletePhonePasswordlessScreen';
import { LoginWithPasscodeScreen } from '@/modules/signIn/passcode/LoginWithPasscodeScreen';
import { contactRecoveryScreens } from '@/tabs/profile/contactRecovery/lateScreens';

/** How to get each screen of the sign-in but the first. Those that most customers see are here. */
export const authScreens = {
  StartEmailPasswordless: () =>
    import('@/modules/signIn/code/StartEmailPasswordlessScreen').then(
      (module) => module.StartEmailPasswordlessScreen,
    ),
  CompletePhonePasswordless: async () => CompletePhonePasswordlessScreen,
  CompleteEmailPasswordless: () =>
    import('@/modules/signIn/code/CompleteEmailPasswordlessScreen').then(
      (module) => module.CompleteEmailPasswordlessScreen,
    ),
  LoginWithPasscode: async () => LoginWithPasscodeScreen,
  SetPasscode: () =>
    import('@/modules/signIn/setPasscode/SetPasscodeScreen').then(
      (module) => module.SetPasscodeScreen,
    ),
  VerifyTaxId: () =>
    import('@/modules/signIn/taxId/VerifyTaxIdScreen').then((module) => module.VerifyTaxIdScreen),
  ExistingAccount: () =>
    import('@/modules/signIn/existingAccount/ExistingAccountScreens').then(
      (module) => module.ExistingAccountScreen,
    ),
  ExistingAccountVerifySSN: () =>
    import('@/modules/signIn/existingAccount/ExistingAccountScreens').then(
      (module) => module.ExistingAccountVerifySSNScreen,
    ),
  LegacyLoanUser: () =>
    import('@/modules/signIn/LegacyLoanUserScreen').then((module) => module.LegacyLoanUserScreen),
  StartMagicLinkStepUp: () =>
    import('@/modules/signIn/magicLink/StartMagicLinkStepUpScreen').then(
      (module) => module.StartMagicLinkStepUpScreen,
    ),
  SignInByApp: () =>
    import('@/modules/signIn/magicLink/SignInByAppScreen').then(
      (module) => module.SignInByAppScreen,
    ),
  MagicLink: () =>
    import('@/modules/signIn/magicLink/MagicLinkScreen').then((module) => module.MagicLinkScreen),
  InvalidMagicLink: () =>
    import('@/modules/signIn/magicLink/InvalidMagicLinkScreen').then(
      (module) => module.InvalidMagicLinkScreen,
    ),
  PasscodeReset: () =>
    import('@/modules/signIn/passcodeReset/PasscodeResetScreen').then(
      (module) => module.PasscodeResetScreen,
    ),
  PasscodeResetStart: () =>
    import('@/modules/signIn/passcodeReset/PasscodeResetStartScreen').then(
      (module) => module.PasscodeResetStartScreen,
    ),
  PasscodeResetStartIdentityVerification: () =>
    import('@/modules/signIn/passcodeReset/PasscodeResetStartIdentityVerificationScreen').then(
      (module) => module.PasscodeResetStartIdentityVerificationScreen,
    ),
  PasscodeResetDeclined: () =>
    import('@/modules/signIn/passcodeReset/PasscodeResetDeclinedScreen').then(
      (module) => module.PasscodeResetDeclinedScreen,
    ),
  AccountRecovery: () =>
    import('@/modules/signIn/recovery/AccountRecoveryStack').then(
      (module) => module.AccountRecoveryStack,
    ),
  SupportChatAuth: () =>
    import('@/modules/supportChat/signedOut/SupportChatAuthScreen').then(
      (module) => module.SupportChatAuthScreen,
    ),
  OAuthCallback: () =>
    import('@/modules/signIn/partner/OAuthCallbackScreen').then(
      (module) => module.OAuthCallbackScreen,
    ),
  PosLoanOAuthCallback: () =>
    import('@/modules/signIn/partner/PosLoanOAuthCallbackScreen').then(
      (module) => module.PosLoanOAuthCallbackScreen,
    ),
  IncompleteOnboardingOauthError: () =>
    import('@/modules/signIn/partner/IncompleteOnboardingOauthErrorScreen').then(
      (module) => module.IncompleteOnboardingOauthErrorScreen,
    ),
  Onboarding: () => import('./onboardingStacks').then((module) => module.OnboardingStack),
  ExitSpeedbumpModal: () =>
    import('./onboardingStacks').then((module) => module.ExitSpeedbumpModal),
  WalletLatestOffer: () =>
    import('@/modules/wallet/latestOffer/WalletLatestOfferScreen').then(
      (module) => module.WalletLatestOfferScreen,
    ),
  ReferAFriendWebMarketing: () =>
    import('@/modules/referAFriend/referee/ReferAFriendWebMarketingScreen').then(
      (module) => module.ReferAFriendWebMarketingScreen,
    ),
  VerifyAccountDetails: async () => contactRecoveryScreens.VerifyAccountDetails,
  RecoveryEditEmail: async () => contactRecoveryScreens.RecoveryEditEmail,
  RecoveryEditPhoneNumber: async () => contactRecoveryScreens.RecoveryEditPhoneNumber,
  RecoveryEditPhoneNumberSubmitOTP: async () =>
    contactRecoveryScreens.RecoveryEditPhoneNumberSubmitOTP,
  VerifyOTPCode: async () => contactRecoveryScreens.VerifyOTPCode,
};
