import { baseLogger } from '@/core/logger/baseLogger';
import { Auth0ClientError, type Auth0Error } from './authErrors';

export const authLogger = baseLogger.extend('Auth0 Service');

/** Refusals that are the customer's to mend are warnings, not errors. */
export function logAuthFailure(failureText: string, error: Auth0Error) {
  const level = error instanceof Auth0ClientError ? 'error' : 'warn';
  authLogger[level](failureText, { error });
}
