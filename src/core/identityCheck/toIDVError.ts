/*
 * Sorts an unknown failure into one of four results, asking first whether the customer cancelled
 * and then whether polling failed.
 */
import { PollingError } from '@/core/polling/PollingError';
import { IDV_ERROR_MESSAGES, IDVFailedError, isIDVCancelledError } from './idvErrors';

/** What a step-up tells its caller of whatever ended it. */
export function toIDVError(error: unknown): Error {
  // Passed on as the same object, so whatever it carries reaches the caller.
  if (isIDVCancelledError(error)) return error;
  // The original message is given up here for the generic one.
  if (!(error instanceof PollingError)) return new IDVFailedError(IDV_ERROR_MESSAGES.GENERIC);
  return new IDVFailedError(
    error.type === 'REACHED_MAX_ITERATION'
      ? IDV_ERROR_MESSAGES.POLLING_MAX
      : IDV_ERROR_MESSAGES.POLLING_ERROR,
  );
}
