import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { isAuthOTPInvalidCodeApiError } from '@/core/api/apiErrorPredicates';
import {
  Auth0BlockedAccountError,
  Auth0MaxAttemptsError,
  Auth0WrongEmailOrPasswordError,
  Auth0WrongPhoneNumberOrCodeError,
} from '@/core/auth/authErrors';
import { useModal } from '@/core/hooks/useModal';
import type { Refusal } from './DigitsEntry';

interface Options {
  loginType: 'email' | 'sms' | 'passcode';
  /** Says that the code or passcode isn't the right one. */
  wrongText: string;
  /** Says that nobody knows whether it is. */
  notCheckedText: string;
  /** Lets what couldn't be checked be sent again as it is. */
  keepsDigits?: boolean;
  /** Raises a dialog about a failure that isn't the customer's. */
  showError: (error: unknown) => unknown;
}

/** Tells the customer why a sign-in was refused: under what was typed, in a dialog, or in both. */
export function useSignInRefusal(options: Options) {
  const { loginType, wrongText, notCheckedText, keepsDigits, showError } = options;
  const { isVisible, open, close } = useModal();
  const track = useAnalyticsTrack();

  const explain = (error: unknown): Refusal => {
    // After too many wrong passcodes, the account is locked for a while.
    if (error instanceof Auth0BlockedAccountError || error instanceof Auth0MaxAttemptsError) {
      open();
      return { text: '' };
    }
    if (isWrongSecret(error)) return { text: wrongText };
    void track('LoginErrorModalDisplayed', { loginType });
    showError(error);
    return { text: notCheckedText, keepsDigits };
  };

  return { explain, lockedAccountModal: { isVisible, onClosePress: close } };
}

/** Whether the identity provider has judged what was typed, and against the customer. */
export const isSecretRefused = (error: unknown) =>
  isWrongSecret(error) || error instanceof Auth0BlockedAccountError;

const isWrongSecret = (error: unknown) =>
  isAuthOTPInvalidCodeApiError(error) ||
  error instanceof Auth0WrongEmailOrPasswordError ||
  error instanceof Auth0WrongPhoneNumberOrCodeError;
