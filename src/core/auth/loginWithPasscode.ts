/*
 * Signs in with a secret the customer knows, through the realm grant, and gives back the tokens in
 * the app's shape.
 */
import { SOCURE_DEVICE_SESSION_ID } from '@/core/api/constants/generalConstants';
import { config } from '@/core/settings/config';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { PASSCODE_AUTH_ADDRESS } from './authAddresses';
import { getDeviceFields } from './deviceFields';
import {
  AUTH0_PASSCODE_GRANT_TYPE,
  AUTH0_PASSCODE_REALM,
  TOKEN_PATH,
  type TokenReply,
} from './endpoints';
import { postForm } from './postToAuth';
import { serializeAuth0Token } from './serializeAuth0Token';

type Login = {
  username: string;
  /** The passcode, or the last four digits of the tax id in their own realm. */
  passcode: string;
  accessToken?: string;
  realm?: string;
  audience?: string;
  elevated?: boolean;
  deviceFingerprint?: string;
};

export async function loginWithPasscode(login: Login) {
  // The default for `accessToken` is a string, not undefined, so the `token` field is part of the
  // form whether or not a token was given.
  const { username, passcode, accessToken = '', realm = AUTH0_PASSCODE_REALM, elevated } = login;
  // Only counts when the caller names no audience: with both `audience` and `elevated` given,
  // `audience` wins.
  const usualAudience = elevated ? config.AUTH0_ELEVATED_AUDIENCE : config.AUTH0_AUDIENCE;
  // The kind is 'passcode' in whatever realm, so 'invalid_grant' for the last four digits also
  // becomes `Auth0WrongEmailOrPasswordError`.
  const reply = await postForm<TokenReply>(
    `${PASSCODE_AUTH_ADDRESS}${TOKEN_PATH}`,
    {
      audience: login.audience ?? usualAudience,
      client_id: config.AUTH0_MOBILE_CLIENT_ID,
      device_id: await getDeviceId(),
      grant_type: AUTH0_PASSCODE_GRANT_TYPE,
      password: passcode,
      realm,
      token: accessToken,
      username,
      ...(await getDeviceFields()),
      [SOCURE_DEVICE_SESSION_ID]: login.deviceFingerprint || undefined,
    },
    { failureText: `Failed to execute passcode login via ${realm}`, kind: 'passcode' },
  );
  return serializeAuth0Token(reply);
}
