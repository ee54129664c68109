import {
  useAuthenticationCommandVerifyEmailOwnershipMutation,
  useAuthenticationCommandVerifyPhoneNumberOwnershipMutation,
} from '@/core/authUser/contactCommands';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import type { VerificationType } from '@/domain/profile/contactTypes';

/** Turns a code into the token that proves whose the address or number is that it went to. */
export function useProveOwnership(verificationType: VerificationType, otpSentTo: string) {
  const [verifyEmail] = useAuthenticationCommandVerifyEmailOwnershipMutation();
  const [verifyPhoneNumber] = useAuthenticationCommandVerifyPhoneNumberOwnershipMutation();
  return async (otp: string): Promise<string> => {
    const request =
      verificationType === 'EMAIL'
        ? verifyEmail({ email: otpSentTo, otp })
        : verifyPhoneNumber({ phone_number: formatPhoneNumberForApi(otpSentTo), otp });
    return (await request.unwrap()).ownership_token;
  };
}
