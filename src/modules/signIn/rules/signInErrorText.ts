import {
  Auth0BlockedAccountError,
  Auth0MaxAttemptsError,
  Auth0WrongEmailOrPasswordError,
  Auth0WrongPhoneNumberOrCodeError,
} from '@/core/auth/authErrors';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** What a failed sign-in tells the customer; `wrongKey` names the text for a wrong code or passcode. */
export function signInErrorText(error: unknown, wrongKey: string) {
  if (error instanceof Auth0BlockedAccountError) return templateTs1('signInBlocked');
  const isWrong = [
    Auth0WrongPhoneNumberOrCodeError,
    Auth0WrongEmailOrPasswordError,
    Auth0MaxAttemptsError,
  ].some((kind) => error instanceof kind);
  return templateTs1(isWrong ? wrongKey : 'signInFailed');
}
