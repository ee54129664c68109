import { isErrorOfType } from '@/core/api/errors/isErrorOfType';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';
import type { SubmissionStage } from './useSubmission';

/** A text tells of a form that was taken, but answered with nothing to show. */
export type SubmitFailure = { error: unknown } | string;

export function stageAfterError(error: unknown): SubmissionStage {
  if (error instanceof LostReplyError) return 'unconfirmed';
  // The answers were changed after a try whose reply was lost, and that one had arrived.
  return isErrorOfType(error, 422, 'IDEMPOTENCY_KEY_REUSED') ? 'sent' : 'open';
}
