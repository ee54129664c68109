/*
 * Holds the logger and the error type for keychain failures, where `type` tells callers which step
 * went wrong.
 */
import { baseLogger } from '@/core/logger/baseLogger';

export const keychainLogger = baseLogger.extend('Keychain Service');

export type KeychainErrorType =
  | 'GET_BIOMETRICS_FAILURE'
  | 'GET_PASSWORD_FAILURE'
  | 'PASSWORD_NOT_FOUND_FAILURE'
  | 'SET_PASSWORD_FAILURE'
  | 'CLEAR_KEYCHAIN_FAILURE';

export class KeychainError extends Error {
  override readonly name = 'KeychainError';
  readonly type: KeychainErrorType;

  constructor(message: string, type: KeychainErrorType) {
    super(message);
    this.type = type;
  }

  /** Callers branch on the type, so nothing else leaves the keychain layer. */
  static from(error: unknown, message: string, type: KeychainErrorType): KeychainError {
    // An error that already has a type keeps it: a `PASSWORD_NOT_FOUND_FAILURE` handed in with
    // `GET_PASSWORD_FAILURE` stays "not found". Any other error is replaced without being kept as
    // the cause, so its details have to be logged before this call.
    return error instanceof KeychainError ? error : new KeychainError(message, type);
  }
}

export const isPasswordNotFoundError = (error: unknown): boolean =>
  error instanceof KeychainError && error.type === 'PASSWORD_NOT_FOUND_FAILURE';
