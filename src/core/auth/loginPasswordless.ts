/*
 * Trades a one-time code for tokens. The code is posted as a form, along with the device's id and
 * fields, and the reply is turned into the app's own token shape. The username has to be the one
 * the code was sent to, and the realm the way it was sent. A refusal rejects with a mapped error
 * that has been logged by then.
 */
import { SOCURE_DEVICE_SESSION_ID } from '@/core/api/constants/generalConstants';
import { config } from '@/core/settings/config';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { AUTH_ADDRESS } from './authAddresses';
import { getDeviceFields } from './deviceFields';
import {
  type AUTH0_EMAIL_REALM,
  AUTH0_PASSWORDLESS_GRANT_TYPE,
  type AUTH0_SMS_REALM,
  TOKEN_PATH,
  type TokenReply,
} from './endpoints';
import { postForm } from './postToAuth';
import { serializeAuth0Token } from './serializeAuth0Token';

type Login = {
  /** The phone number or e-mail that the code went to. */
  username: string;
  otp: string;
  realm: typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM;
  deviceFingerprint?: string;
  partner?: string;
};

export async function loginPasswordless(login: Login) {
  const { username, otp, realm, deviceFingerprint, partner } = login;
  // An empty fingerprint or partner becomes undefined, and `postForm` leaves such fields out. The
  // realm is also the kind, so 'invalid_grant' turns into the error for a wrong number or code.
  const reply = await postForm<TokenReply>(
    `${AUTH_ADDRESS}${TOKEN_PATH}`,
    {
      audience: config.AUTH0_AUDIENCE,
      client_id: config.AUTH0_MOBILE_CLIENT_ID,
      device_id: await getDeviceId(),
      grant_type: AUTH0_PASSWORDLESS_GRANT_TYPE,
      otp,
      realm,
      username,
      ...(await getDeviceFields()),
      [SOCURE_DEVICE_SESSION_ID]: deviceFingerprint || undefined,
      partner: partner || undefined,
    },
    { failureText: `Failed to execute passwordless login via ${realm}`, kind: realm },
  );
  return serializeAuth0Token(reply);
}
