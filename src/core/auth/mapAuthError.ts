/*
 * Turns refusals, from a token reply or from the hosted login page, into error classes that
 * callers can tell apart. Both ways in meet in `toAuth0Error`, which goes by the code and, for a
 * refused grant, by what the customer signed in with.
 */
import { HostedLoginError } from '@/platform/hostedLogin/openHostedLogin';
import {
  Auth0BlockedAccountError,
  Auth0ClientError,
  Auth0Error,
  Auth0MaxAttemptsError,
  Auth0WrongEmailOrPasswordError,
  Auth0WrongPhoneNumberOrCodeError,
} from './authErrors';
import type { AUTH0_EMAIL_REALM, AUTH0_SMS_REALM, AuthErrorReply } from './endpoints';

/** With what the customer is signing in: the realm of a code, or a secret of their own. */
export type SignInKind = typeof AUTH0_SMS_REALM | typeof AUTH0_EMAIL_REALM | 'passcode';

/**
 * A body with an `error` that is null or empty doesn't count as a refusal.
 */
export function isAuth0TokenError(body: unknown): body is AuthErrorReply {
  return typeof body === 'object' && body !== null && 'error' in body && !!body.error;
}

export const mapAuth0FetchError = (reply: AuthErrorReply, kind?: SignInKind): Auth0Error =>
  toAuth0Error(reply.error, reply.error_description, kind);

export function mapAuth0SDKError(error: unknown): Auth0Error {
  // Anything else thrown has no code to go by, so its text becomes the message.
  if (!(error instanceof HostedLoginError)) return new Auth0ClientError(String(error));
  return toAuth0Error(error.code, error.message, 'passcode');
}

function toAuth0Error(code: string, description: string | undefined, kind?: SignInKind) {
  const message = description ?? code;
  switch (code) {
    case 'blocked_user':
      return new Auth0BlockedAccountError(message);
    case 'too_many_attempts':
      return new Auth0MaxAttemptsError(message);
    case 'invalid_grant':
      // Without a kind nobody can say which secret was wrong, so the error stays general.
      if (!kind) return new Auth0Error(message);
      return kind === 'passcode'
        ? new Auth0WrongEmailOrPasswordError(message)
        : new Auth0WrongPhoneNumberOrCodeError(message);
    // Neither is a fault of the request, so these don't become client errors.
    case 'server_error':
    case 'cancelled':
      return new Auth0Error(message);
    default:
      return new Auth0ClientError(message);
  }
}
