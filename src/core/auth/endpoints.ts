/** What the identity provider takes and answers, field for field. */

export const PASSWORDLESS_START_PATH = '/passwordless/start';
export const TOKEN_PATH = '/oauth/token';

/**
 * OAuth names extension grants by a URI. It is an identifier sent as `grant_type`, not an address
 * that gets called.
 */
export const AUTH0_PASSWORDLESS_GRANT_TYPE = 'http://auth0.com/oauth/grant-type/passwordless/otp';
export const AUTH0_PASSCODE_GRANT_TYPE = 'http://auth0.com/oauth/grant-type/password-realm';
export const AUTH0_REFRESH_GRANT_TYPE = 'refresh_token';

export const AUTH0_SMS_REALM = 'sms';
export const AUTH0_EMAIL_REALM = 'email';
export const AUTH0_PASSCODE_REALM = 'user-passcode-authentication';
export const AUTH0_SSN_REALM = 'last-four-ssn-verification';

/**
 * `connection` tells the two shapes apart: 'sms' goes with a phone number, 'email' with an address
 * and with `send: 'code'`, which asks for a code instead of a link.
 */
export type PasswordlessStartBody =
  | { phone_number: string; client_id: string; connection: 'sms' }
  | { email: string; client_id: string; connection: 'email'; send: 'code' };

/** Fields of the form-encoded code grant and realm grant; a refresh sends JSON. */
export type TokenRequestForm = {
  audience: string;
  client_id: string;
  device_id: string;
  grant_type: string;
  username: string;
  realm: string;
  /**
   * Goes with the code grant; `password` and `token` go with the realm grant.
   */
  otp?: string;
  password?: string;
  token?: string;
  mobile_app_version: string;
  platform: string;
  device_carrier: string;
  device_timezone: string;
  partner?: string;
};

export type RefreshTokenBody = {
  refresh_token: string;
  client_id: string;
  grant_type: typeof AUTH0_REFRESH_GRANT_TYPE;
  audience: string;
};

export type TokenReply = {
  access_token: string;
  /** Seconds. */
  expires_in: number;
  /**
   * OAuth lets a token reply come without one, so whoever keeps the reply has to allow for that.
   */
  refresh_token?: string;
  token_type: string;
  /** Names separated by single blanks. */
  scope: string;
  id_token?: string;
};

/**
 * The error mapping takes the code as a plain string, so one outside this union still ends in an
 * error class, through the default case.
 */
export type AuthErrorCode =
  'invalid_grant' | 'invalid_request' | 'too_many_attempts' | 'unauthorized' | 'server_error';

export type AuthErrorReply = { error: AuthErrorCode; error_description: string };
