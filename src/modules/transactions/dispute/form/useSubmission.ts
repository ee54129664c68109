import { useRef, useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { LostReplyError } from '@/domain/transfers/execution/lostReplies';

/** "checking": the reply was lost and is asked for again; "unconfirmed": that brought none either. */
export type SubmissionStage = 'open' | 'sending' | 'checking' | 'unconfirmed' | 'sent';

export const isUnderWay = (stage: SubmissionStage) => stage === 'sending' || stage === 'checking';

/** How far a form is sent, which all its screens must agree on. */
export function useSubmission() {
  const [stage, setStage] = useState<SubmissionStage>('open');
  // A second press may come before the next render.
  const latest = useRef(stage);
  return {
    stage,
    moveTo(next: SubmissionStage) {
      latest.current = next;
      setStage(next);
    },
    isUnderWay: () => isUnderWay(latest.current),
    isLocked: () => isUnderWay(latest.current) || latest.current === 'sent',
  };
}

/** A text tells of a form that was taken, but answered with nothing to show. */
export type SubmitFailure = { error: unknown } | string;

export function stageAfterError(error: unknown): SubmissionStage {
  if (error instanceof LostReplyError) return 'unconfirmed';
  // The answers were changed after a try whose reply was lost, and that one had arrived.
  return isErrorOfType(error, 422, 'IDEMPOTENCY_KEY_REUSED') ? 'sent' : 'open';
}
