/*
 * Holds the requests of a sign-in, with a one-time code or with a passcode. With a code it takes
 * two steps: one of the start functions has it sent, then `loginPasswordless` trades it for tokens
 * under the same username and the matching realm. A passcode needs one request only. Both logins
 * post a form with the device's fields and give back the app's token shape, while the start
 * requests send JSON and give back nothing. Refusals reject with errors that `postToAuth` has
 * mapped and logged.
 */
import { SOCURE_DEVICE_SESSION_ID } from '@/core/api/constants/generalConstants';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { config } from '@/core/settings/config';
import { getAppVersionNumber } from '@/platform/device/getAppVersionNumber';
import { getDeviceCarrier } from '@/platform/device/getDeviceCarrier';
import { getDeviceId } from '@/platform/device/getDeviceId';
import { serializeAuth0Token } from './Auth0Token';
import {
  type AUTH0_EMAIL_REALM,
  AUTH0_PASSCODE_GRANT_TYPE,
  AUTH0_PASSCODE_REALM,
  AUTH0_PASSWORDLESS_GRANT_TYPE,
  type AUTH0_SMS_REALM,
  PASSWORDLESS_START_PATH,
  type PasswordlessStartBody,
  TOKEN_PATH,
  type TokenReply,
} from './endpoints';
import { AUTH_ADDRESS, PASSCODE_AUTH_ADDRESS, postForm, postJson } from './postToAuth';

/** Sends a one-time code to the phone; the number carries its country code. */
export const startPhonePasswordless = (phoneNumber: string) =>
  start(
    { phone_number: phoneNumber, client_id: config.AUTH0_MOBILE_CLIENT_ID, connection: 'sms' },
    'Failed to execute passwordless with SMS',
  );

/**
 * The realm to log in with afterwards is 'email', the same word as the connection here.
 */
export const startEmailPasswordless = (email: string) =>
  start(
    { email, client_id: config.AUTH0_MOBILE_CLIENT_ID, connection: 'email', send: 'code' },
    'Failed to execute passwordless with email',
  );

/**
 * Defined below its users, which works because they call it only once the module has loaded. It
 * passes no kind, since no secret is being checked yet, so 'invalid_grant' would become a plain
 * `Auth0Error`.
 */
const start = async (body: PasswordlessStartBody, failureText: string): Promise<void> => {
  await postJson(`${AUTH_ADDRESS}${PASSWORDLESS_START_PATH}`, body, { failureText });
};

type CodeLogin = {
  /** The phone number or e-mail that the code went to. */
  username: string;
  otp: string;
  realm: typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM;
  deviceFingerprint?: string;
  partner?: string;
};

export async function loginPasswordless(login: CodeLogin) {
  const { username, otp, realm, deviceFingerprint, partner } = login;
  // `|| undefined` turns an empty fingerprint or partner into a field that `postForm` leaves out.
  // Passing the realm as the kind makes 'invalid_grant' an `Auth0WrongPhoneNumberOrCodeError`.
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

type PasscodeLogin = {
  username: string;
  /** The passcode, or the last four digits of the tax id in their own realm. */
  passcode: string;
  accessToken?: string;
  realm?: string;
  audience?: string;
  elevated?: boolean;
  deviceFingerprint?: string;
};

export async function loginWithPasscode(login: PasscodeLogin) {
  // With no access token given, `token` is still part of the form, as its default is a string and
  // not undefined.
  const { username, passcode, accessToken = '', realm = AUTH0_PASSCODE_REALM, elevated } = login;
  // `elevated` matters only when `audience` is null or undefined, because an audience named by the
  // caller goes first.
  const usualAudience = elevated ? config.AUTH0_ELEVATED_AUDIENCE : config.AUTH0_AUDIENCE;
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

export const AppPlatform = {
  NATIVE_WEB_APP: 'NATIVE_WEB_APP',
  MOBILE_APP: 'MOBILE_APP',
} as const;

/** What every sign-in tells about the device it comes from. */
const getDeviceFields = async () => ({
  mobile_app_version: getAppVersionNumber(),
  platform: AppPlatform.MOBILE_APP,
  device_carrier: await getDeviceCarrier(),
  device_timezone: getTimeZoneName(),
});
