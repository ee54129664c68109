import { loginWithPasscode } from '@/core/auth/signInRequests';
import { getSessionToProve } from './getSession';
import { sessionLogger as logger } from './sessionLogger';
import { setSession } from './setSession';
import type { Session } from './types';

type Login = {
  passcode: string;
  deviceFingerprint?: string;
  username?: string;
  /** For a session that may make sensitive changes. */
  elevated?: boolean;
};

export async function loginWithPasscodeAndSetSession(login: Login): Promise<Session> {
  const session = await getSessionToProve();
  if (!session) throw new Error("Couldn't get session before submitting passcode");
  const username = login.username ?? session.passcodeUserEmail;
  if (!username) throw new Error("Couldn't find passcode username while submitting passcode");
  try {
    const token = await loginWithPasscode({
      accessToken: session.token.accessToken,
      username,
      passcode: login.passcode,
      deviceFingerprint: login.deviceFingerprint,
      elevated: login.elevated,
    });
    return await setSession(token, token.refreshToken);
  } catch (error) {
    logger.error('Failed to login with passcode and set session', { error });
    throw error;
  }
}
