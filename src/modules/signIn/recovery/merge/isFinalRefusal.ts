import { isAuthOTPInvalidCodeApiError } from '@/core/api/errors/apiErrorPredicates';
import { readMember } from '@/core/api/errors/readMember';

const TRY_LATER = [401, 408, 429];

/** Whether the back end won't merge the accounts, whatever code it gets. */
export function isFinalRefusal(error: unknown): boolean {
  const status = Number(readMember(error, 'status'));
  const isRefused = status >= 400 && status < 500 && !TRY_LATER.includes(status);
  return isRefused && !isAuthOTPInvalidCodeApiError(error);
}
