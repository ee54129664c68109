import { baseLogger } from '@/core/logger/baseLogger';
import { HostedLoginError } from '@/platform/openHostedLogin';
import type { AUTH0_EMAIL_REALM, AUTH0_SMS_REALM, AuthErrorReply } from './endpoints';

/** What the identity provider refused; screens tell the kinds apart by class. */
export class Auth0Error extends Error {
  override readonly name: string = 'Auth0Error';
}

/** A request the app shouldn't have sent like that, or an answer it doesn't know. */
export class Auth0ClientError extends Auth0Error {
  override readonly name = 'Auth0ClientError';
}

export class Auth0BlockedAccountError extends Auth0Error {
  override readonly name = 'Auth0BlockedAccountError';
}

export class Auth0MaxAttemptsError extends Auth0Error {
  override readonly name = 'Auth0MaxAttemptsError';
}

export class Auth0WrongEmailOrPasswordError extends Auth0Error {
  override readonly name = 'Auth0WrongEmailOrPasswordError';
}

export class Auth0WrongPhoneNumberOrCodeError extends Auth0Error {
  override readonly name = 'Auth0WrongPhoneNumberOrCodeError';
}

/** The session can't be renewed any more, now or later. */
export class Auth0SessionEndedError extends Auth0Error {
  override readonly name = 'Auth0SessionEndedError';
}

export function isAuth0TokenError(body: unknown): body is AuthErrorReply {
  return typeof body === 'object' && body !== null && 'error' in body && !!body.error;
}

/** With what the customer gets in: the realm of a code, a secret of their own, or the session they have. */
export type SignInKind =
  typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM | 'passcode' | 'refresh token';

export const mapAuth0FetchError = (reply: AuthErrorReply, kind?: SignInKind): Auth0Error =>
  toAuth0Error(reply.error, reply.error_description, kind);

export function mapAuth0SDKError(error: unknown): Auth0Error {
  if (!(error instanceof HostedLoginError)) return new Auth0ClientError(String(error));
  return toAuth0Error(error.code, error.message, 'passcode');
}

/** Only the description tells: the code is that of other refusals, too. */
const BLOCKED = /^user is blocked/i;

function toAuth0Error(code: string, description: string | undefined, kind?: SignInKind) {
  const message = description ?? code;
  const isBlocked = BLOCKED.test(message);
  if (kind === 'refresh token' && (isBlocked || code === 'invalid_grant')) {
    return new Auth0SessionEndedError(message);
  }
  if (isBlocked) return new Auth0BlockedAccountError(message);
  switch (code) {
    case 'too_many_attempts':
      return new Auth0MaxAttemptsError(message);
    case 'invalid_grant':
      if (!kind) return new Auth0Error(message);
      return kind === 'passcode'
        ? new Auth0WrongEmailOrPasswordError(message)
        : new Auth0WrongPhoneNumberOrCodeError(message);
    case 'server_error':
    case 'cancelled':
      return new Auth0Error(message);
    default:
      return new Auth0ClientError(message);
  }
}

export const authLogger = baseLogger.extend('Auth0 Service');

/** Refusals that are the customer's to mend are warnings, not errors. */
export function logAuthFailure(failureText: string, error: Auth0Error) {
  const level = error instanceof Auth0ClientError ? 'error' : 'warn';
  authLogger[level](failureText, { error });
}
