/*
 * Turns an auth error code and a text into the ApiError that callers throw. The status follows
 * from the code alone, so callers don't choose one.
 */
import type { AuthErrorCode, AuthErrorReply } from '@/core/auth/endpoints';
import { ApiError } from '../../framework/ApiError.ts';

const STATUS: Record<AuthErrorCode, number> = {
  invalid_request: 400,
  unauthorized: 403,
  invalid_grant: 403,
  too_many_attempts: 429,
  server_error: 500,
};

export function authError(error: AuthErrorCode, description: string): ApiError {
  const body: AuthErrorReply = { error, error_description: description };
  return new ApiError(STATUS[error], body);
}
