import type { ContactEditError, VerifyOTPCodeParams } from '@/domain/profile/contactTypes';

/** Lets a customer who gets back into an account correct how to reach them, before signing in. */
export type ContactRecoveryRoutes = {
  VerifyAccountDetails: { firstName: string };
  RecoveryEditEmail: { errorType?: ContactEditError } | undefined;
  RecoveryEditPhoneNumber: { errorType?: ContactEditError } | undefined;
  RecoveryEditPhoneNumberSubmitOTP: { otpSentTo: string };
  VerifyOTPCode: VerifyOTPCodeParams;

  /** Of the sign-in, which goes on from here. */
  LoginWithPasscode: { inAccountRecovery?: boolean } | undefined;
  SetPasscode: { inAccountRecovery?: boolean } | undefined;
};
