import { lazyScreen } from '@/core/navigation/lazyScreen';

/** For the sign-in's stack, which few customers leave this way. */
export const contactRecoveryScreens = {
  VerifyAccountDetails: lazyScreen(() =>
    import('./VerifyAccountDetailsScreen').then((module) => module.VerifyAccountDetailsScreen),
  ),
  RecoveryEditEmail: lazyScreen(() =>
    import('./RecoveryEditScreens').then((module) => module.RecoveryEditEmailScreen),
  ),
  RecoveryEditPhoneNumber: lazyScreen(() =>
    import('./RecoveryEditScreens').then((module) => module.RecoveryEditPhoneNumberScreen),
  ),
  RecoveryEditPhoneNumberSubmitOTP: lazyScreen(() =>
    import('./RecoveryEditScreens').then((module) => module.RecoveryEditPhoneNumberSubmitOTPScreen),
  ),
  VerifyOTPCode: lazyScreen(() =>
    import('../contact/VerifyOTPCodeScreen').then((module) => module.VerifyOTPCodeScreen),
  ),
};
