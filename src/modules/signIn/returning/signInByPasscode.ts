import { loginWithPasscode } from '@/core/auth/loginWithPasscode';
import type { PasscodeSignInInfo } from '@/core/managers/readPasscodeSignInInfo';
import { PASSCODE_LOGIN_ENCRYPTION_JWT_KEY } from '@/core/session/claims';
import { decodeClaims } from '@/core/session/decodeClaims';
import { refreshSessionViaToken } from '@/core/session/refreshSession';
import { config } from '@/core/settings/config';

type Entry = { info: PasscodeSignInInfo; passcode: string; deviceFingerprint?: string };

/** The passcode's token brings the key to the refresh token that the device kept; that one signs in. */
export async function signInByPasscode({ info, passcode, deviceFingerprint }: Entry) {
  const token = await loginWithPasscode({
    username: info.passcode_login_email,
    passcode,
    audience: config.AUTH0_KEY_AUDIENCE,
    deviceFingerprint,
  });
  const key = decodeClaims(token.accessToken)[PASSCODE_LOGIN_ENCRYPTION_JWT_KEY];
  if (!key) throw new Error('The token brings no key for the kept refresh token');
  const { decryptAES } = await import('@/core/encryption/aes');
  const refreshToken = decryptAES(
    { cipher: info.encrypted_refresh_token, iv: info.encryption_iv },
    key,
  );
  const session = await refreshSessionViaToken(refreshToken);
  if (!session) throw new Error('The kept refresh token is no longer accepted');
}
