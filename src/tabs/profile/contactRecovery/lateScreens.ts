import { lazyScreen } from '@/core/navigation/lazyScreen';

/** For the sign-in's stack, which few customers leave this way. */
export const contactRecoveryScreens = {
  VerifyAccountDetails: lazyScreen(
    () => import('./VerifyAccountDetailsScreen'),
    'VerifyAccountDetailsScreen',
  ),
  RecoveryEditEmail: lazyScreen(() => import('./RecoveryEditScreens'), 'RecoveryEditEmailScreen'),
  RecoveryEditPhoneNumber: lazyScreen(
    () => import('./RecoveryEditScreens'),
    'RecoveryEditPhoneNumberScreen',
  ),
  RecoveryEditPhoneNumberSubmitOTP: lazyScreen(
    () => import('./RecoveryEditScreens'),
    'RecoveryEditPhoneNumberSubmitOTPScreen',
  ),
  VerifyOTPCode: lazyScreen(() => import('../contact/VerifyOTPCodeScreen'), 'VerifyOTPCodeScreen'),
};
