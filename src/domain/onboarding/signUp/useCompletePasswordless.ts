import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { type AUTH0_EMAIL_REALM, AUTH0_SMS_REALM } from '@/core/auth/endpoints';
import { loginPasswordless } from '@/core/auth/signInRequests';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { setSessionAndUserId } from '@/core/session/setSession';
import type { Session } from '@/core/session/types';
import { useLazySelector } from '@/core/store/hooks';
import { selectDeviceFingerprint } from '@/core/store/slices/userSlice';

interface SentCode {
  /** The phone number, with its country code, or the e-mail that the code went to. */
  username: string;
  otp: string;
  realm?: typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM;
}

/** Gives a function that makes a session of a one-time code. Analytics knows it by the flow's name. */
export function useCompletePasswordless(flow: string) {
  const track = useAnalyticsTrack();
  const getDeviceFingerprint = useLazySelector(selectDeviceFingerprint);
  const getPartner = useLazySelector(selectPartner);
  return async ({ username, otp, realm = AUTH0_SMS_REALM }: SentCode): Promise<Session> => {
    void track(`${flow}: otp submitted`, { method: realm });
    const token = await loginPasswordless({
      username,
      otp,
      realm,
      deviceFingerprint: getDeviceFingerprint(),
      partner: getPartner(),
    });
    void track(`${flow}: otp successful`, { method: realm });
    // Whoever signs up with another number after all isn't the user of the first.
    const session = await setSessionAndUserId(token, token.refreshToken);
    // The id token proves the phone number to a lender. No stored session holds it.
    return { ...session, idToken: token.idToken };
  };
}
