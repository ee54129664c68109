import { lazyScreen } from '@/core/navigation/lazyScreen';

/** Every screen but the first, each of which loads when it is needed. */
export const lateScreens = {
  StartPhonePasswordless: lazyScreen(() =>
    import('./code/StartPhonePasswordlessScreen').then(
      (module) => module.StartPhonePasswordlessScreen,
    ),
  ),
  StartEmailPasswordless: lazyScreen(() =>
    import('./code/StartEmailPasswordlessScreen').then(
      (module) => module.StartEmailPasswordlessScreen,
    ),
  ),
  CompletePhonePasswordless: lazyScreen(() =>
    import('./code/CompletePhonePasswordlessScreen').then(
      (module) => module.CompletePhonePasswordlessScreen,
    ),
  ),
  CompleteEmailPasswordless: lazyScreen(() =>
    import('./code/CompleteEmailPasswordlessScreen').then(
      (module) => module.CompleteEmailPasswordlessScreen,
    ),
  ),
  LoginWithPasscode: lazyScreen(() =>
    import('./passcode/LoginWithPasscodeScreen').then((module) => module.LoginWithPasscodeScreen),
  ),
  SetPasscode: lazyScreen(() =>
    import('./setPasscode/SetPasscodeScreen').then((module) => module.SetPasscodeScreen),
  ),
  VerifyTaxId: lazyScreen(() =>
    import('./taxId/VerifyTaxIdScreen').then((module) => module.VerifyTaxIdScreen),
  ),
  ExistingAccount: lazyScreen(() =>
    import('./existingAccount/ExistingAccountScreen').then(
      (module) => module.ExistingAccountScreen,
    ),
  ),
  ExistingAccountVerifySSN: lazyScreen(() =>
    import('./existingAccount/ExistingAccountVerifySSNScreen').then(
      (module) => module.ExistingAccountVerifySSNScreen,
    ),
  ),
  LegacyLoanUser: lazyScreen(() =>
    import('./existingAccount/LegacyLoanUserScreen').then((module) => module.LegacyLoanUserScreen),
  ),
  StartMagicLinkStepUp: lazyScreen(() =>
    import('./magicLink/StartMagicLinkStepUpScreen').then(
      (module) => module.StartMagicLinkStepUpScreen,
    ),
  ),
  MagicLink: lazyScreen(() =>
    import('./magicLink/MagicLinkScreen').then((module) => module.MagicLinkScreen),
  ),
  InvalidMagicLink: lazyScreen(() =>
    import('./magicLink/InvalidMagicLinkScreen').then((module) => module.InvalidMagicLinkScreen),
  ),
  PasscodeReset: lazyScreen(() =>
    import('./passcodeReset/PasscodeResetScreen').then((module) => module.PasscodeResetScreen),
  ),
  PasscodeResetStart: lazyScreen(() =>
    import('./passcodeReset/PasscodeResetStartScreen').then(
      (module) => module.PasscodeResetStartScreen,
    ),
  ),
  PasscodeResetStartIdentityVerification: lazyScreen(() =>
    import('./passcodeReset/PasscodeResetStartIdentityVerificationScreen').then(
      (module) => module.PasscodeResetStartIdentityVerificationScreen,
    ),
  ),
  PasscodeResetDeclined: lazyScreen(() =>
    import('./passcodeReset/PasscodeResetDeclinedScreen').then(
      (module) => module.PasscodeResetDeclinedScreen,
    ),
  ),
  AccountRecovery: lazyScreen(() =>
    import('@/modules/accountRecovery/AccountRecoveryStack').then(
      (module) => module.AccountRecoveryStack,
    ),
  ),
  OAuthCallback: lazyScreen(() =>
    import('@/modules/partnerSignIn/OAuthCallbackScreen').then(
      (module) => module.OAuthCallbackScreen,
    ),
  ),
  IncompleteOnboardingOauthError: lazyScreen(() =>
    import('@/modules/partnerSignIn/IncompleteOnboardingOauthErrorScreen').then(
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
