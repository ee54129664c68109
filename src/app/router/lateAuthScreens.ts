import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Every screen but the first, each of which loads when it is needed. */
export const lateScreens = {
  StartPhonePasswordless: lazyScreen(() =>
    import('@/modules/signIn/code/StartPhonePasswordlessScreen').then(
      (module) => module.StartPhonePasswordlessScreen,
    ),
  ),
  StartEmailPasswordless: lazyScreen(() =>
    import('@/modules/signIn/code/StartEmailPasswordlessScreen').then(
      (module) => module.StartEmailPasswordlessScreen,
    ),
  ),
  CompletePhonePasswordless: lazyScreen(() =>
    import('@/modules/signIn/code/CompletePhonePasswordlessScreen').then(
      (module) => module.CompletePhonePasswordlessScreen,
    ),
  ),
  CompleteEmailPasswordless: lazyScreen(() =>
    import('@/modules/signIn/code/CompleteEmailPasswordlessScreen').then(
      (module) => module.CompleteEmailPasswordlessScreen,
    ),
  ),
  LoginWithPasscode: lazyScreen(() =>
    import('@/modules/signIn/passcode/PasscodeLoginPage').then(
      (module) => module.LoginWithPasscodeScreen,
    ),
  ),
  SetPasscode: lazyScreen(() =>
    import('@/modules/signIn/setPasscode/SetPasscodeScreen').then(
      (module) => module.SetPasscodeScreen,
    ),
  ),
  VerifyTaxId: lazyScreen(() =>
    import('@/modules/signIn/taxId/VerifyTaxIdScreen').then((module) => module.VerifyTaxIdScreen),
  ),
  ExistingAccount: lazyScreen(() =>
    import('@/modules/signIn/passcode/PasscodeLoginPage').then(
      (module) => module.ExistingAccountScreen,
    ),
  ),
  ExistingAccountVerifySSN: lazyScreen(() =>
    import('@/modules/signIn/taxId/VerifyTaxIdScreen').then(
      (module) => module.ExistingAccountVerifySSNScreen,
    ),
  ),
  LegacyLoanUser: lazyScreen(() =>
    import('@/modules/signIn/LegacyLoanUserScreen').then((module) => module.LegacyLoanUserScreen),
  ),
  StartMagicLinkStepUp: lazyScreen(() =>
    import('@/modules/signIn/magicLink/StartMagicLinkStepUpScreen').then(
      (module) => module.StartMagicLinkStepUpScreen,
    ),
  ),
  MagicLink: lazyScreen(() =>
    import('@/modules/signIn/magicLink/MagicLinkScreen').then((module) => module.MagicLinkScreen),
  ),
  InvalidMagicLink: lazyScreen(() =>
    import('@/modules/signIn/magicLink/InvalidMagicLinkScreen').then(
      (module) => module.InvalidMagicLinkScreen,
    ),
  ),
  PasscodeReset: lazyScreen(() =>
    import('@/modules/signIn/passcodeReset/PasscodeResetScreen').then(
      (module) => module.PasscodeResetScreen,
    ),
  ),
  PasscodeResetStart: lazyScreen(() =>
    import('@/modules/signIn/passcodeReset/PasscodeResetStartScreen').then(
      (module) => module.PasscodeResetStartScreen,
    ),
  ),
  PasscodeResetStartIdentityVerification: lazyScreen(() =>
    import('@/modules/signIn/passcodeReset/PasscodeResetStartIdentityVerificationScreen').then(
      (module) => module.PasscodeResetStartIdentityVerificationScreen,
    ),
  ),
  PasscodeResetDeclined: lazyScreen(() =>
    import('@/modules/signIn/passcodeReset/PasscodeResetDeclinedScreen').then(
      (module) => module.PasscodeResetDeclinedScreen,
    ),
  ),
  AccountRecovery: lazyScreen(() =>
    import('@/modules/signIn/recovery/AccountRecoveryStack').then(
      (module) => module.AccountRecoveryStack,
    ),
  ),
  OAuthCallback: lazyScreen(() =>
    import('@/modules/signIn/partner/OAuthCallbackScreen').then(
      (module) => module.OAuthCallbackScreen,
    ),
  ),
  IncompleteOnboardingOauthError: lazyScreen(() =>
    import('@/modules/signIn/partner/IncompleteOnboardingOauthErrorScreen').then(
      (module) => module.IncompleteOnboardingOauthErrorScreen,
    ),
  ),
};

/** What most customers come to next, so that they needn't wait for it. */
export function preloadMainRoad() {
  lateScreens.StartPhonePasswordless.preload();
  lateScreens.CompletePhonePasswordless.preload();
  lateScreens.LoginWithPasscode.preload();
}
