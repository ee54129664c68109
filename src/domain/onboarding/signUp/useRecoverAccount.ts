import { AUTH0_SSN_REALM } from '@/core/auth/endpoints';
import { loginWithPasscode } from '@/core/auth/signInRequests';
import {
  useAuthenticationCommandUpdatePhoneNumberMutation,
  useVerifyAccountRecoveryOtpMutation,
} from '@/core/authUser/authUserCommands';
import { selectApplicationPersonSsn } from '@/core/onboarding/onboardingSelectors';
import { getSsnUsernameFromAccessToken } from '@/core/session/accessToken';
import { getSession } from '@/core/session/getSession';
import { setSession } from '@/core/session/setSession';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { updateUserId } from '@/core/store/slices/userSlice';
import { GeneralSessionError } from '../onboardingErrors';

type Proof = { accountToken: string; applicantToken: string };

/** For an applicant whose details are those of an account that they had before. */
export function useRecoverAccount() {
  const dispatch = useAppDispatch();
  const getSsn = useLazySelector(selectApplicationPersonSsn);
  const [verifyCode] = useVerifyAccountRecoveryOtpMutation();
  const [updatePhoneNumber] = useAuthenticationCommandUpdatePhoneNumberMutation();

  return {
    /** Takes the code that went to the account's e-mail. */
    proveByCode: async (otp: string): Promise<Proof> => {
      const applicant = await getSession();
      if (!applicant) throw new GeneralSessionError('No ownership token');
      const { access_token } = await verifyCode({ otp }).unwrap();
      return { accountToken: access_token, applicantToken: applicant.token.accessToken };
    },
    /** Makes the account's session that of the app, and the applicant's phone number the account's. */
    openAccount: async ({ accountToken, applicantToken }: Proof) => {
      const token = await loginWithPasscode({
        accessToken: accountToken,
        username: getSsnUsernameFromAccessToken(accountToken) ?? '',
        passcode: getSsn()?.slice(-4) ?? '',
        realm: AUTH0_SSN_REALM,
      });
      const session = await setSession(token, token.refreshToken);
      if (!session.userId) throw new GeneralSessionError('No userId from new session');
      await updatePhoneNumber({ ownership_token: applicantToken }).unwrap();
      dispatch(updateUserId(session.userId));
    },
  };
}
