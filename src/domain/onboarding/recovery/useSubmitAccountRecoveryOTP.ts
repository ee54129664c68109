import { useRef } from 'react';
import { AUTH0_SSN_REALM } from '@/core/auth/endpoints';
import { loginWithPasscode } from '@/core/auth/signInRequests';
import { ClientError, ErrorType } from '@/core/errors/ClientError';
import { selectApplicationPersonSsn } from '@/core/onboarding/onboardingSelectors';
import { getSsnUsernameFromAccessToken } from '@/core/session/accessToken';
import { getSession } from '@/core/session/getSession';
import { setSessionAndUserId } from '@/core/session/setSession';
import { config } from '@/core/settings/config';
import { useLazySelector } from '@/core/store/hooks';
import {
  useAuthenticationCommandUpdatePhoneNumberMutation,
  useVerifyAccountRecoveryOtpMutation,
} from '@/domain/authUser/authUserCommands';

type Recovery = {
  verification: { access_token: string };
  ssn: string;
  /** Of the applicant's own session, which is gone once the account's has taken its place. */
  ownershipToken: string;
  /** Of the account, from when on its session is that of the app. */
  userId?: string;
};

/**
 * Gives an applicant the account back that they had before: `redeem` takes the code that went to its
 * e-mail, `goOn` opens it and gives it the applicant's phone number. Tried again, each goes on where it
 * stopped.
 */
export function useSubmitAccountRecoveryOTP() {
  const getSsn = useLazySelector(selectApplicationPersonSsn);
  const [verifyCode] = useVerifyAccountRecoveryOtpMutation();
  const [updatePhoneNumber] = useAuthenticationCommandUpdatePhoneNumberMutation();
  const opened = useRef<Recovery>(undefined);

  return {
    redeem: async (passwordless: string): Promise<Recovery> => {
      if (opened.current) return opened.current;
      const ssn = getSsn();
      if (!ssn) {
        throw new ClientError({ message: 'No application ssn', type: ErrorType.NoApplicationSSN });
      }
      const ownershipToken = (await getSession())?.token.accessToken;
      if (!ownershipToken) {
        throw new ClientError({ message: 'No ownership token', type: ErrorType.NoOwnershipToken });
      }
      const verification = await verifyCode({ otp: passwordless }).unwrap();
      return { verification, ssn, ownershipToken };
    },
    goOn: async (recovery: Recovery): Promise<string> => {
      if (!recovery.userId) {
        recovery.userId = await loginWithSSNAndUpdateSession(recovery);
        opened.current = recovery;
      }
      await updatePhoneNumber({ ownership_token: recovery.ownershipToken }).unwrap();
      return recovery.userId;
    },
  };
}

/** Makes the session of the account that a code has proven the app's, and gives its user's id. */
async function loginWithSSNAndUpdateSession({ verification, ssn }: Recovery): Promise<string> {
  const { access_token: accessToken } = verification;
  const token = await loginWithPasscode({
    accessToken,
    username: getSsnUsernameFromAccessToken(accessToken) ?? '',
    passcode: ssn.slice(-4),
    realm: AUTH0_SSN_REALM,
    audience: config.ACCOUNT_RECOVERY_AUDIENCE,
  });
  const { userId } = await setSessionAndUserId(token, token.refreshToken);
  if (userId) return userId;
  throw new ClientError({
    message: 'No userId from new session',
    type: ErrorType.NoSessionUserID,
  });
}
