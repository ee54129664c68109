import { useRef, useState } from 'react';
import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { isReplyLost } from '@/core/api/lostReply';
import { createUuid } from '@/platform/createUuid';

/** "unconfirmed": no reply came, however often it was asked for. */
export type SubmissionStage = 'open' | 'sending' | 'unconfirmed' | 'sent';

/** How far a form is sent, which all its screens must agree on. */
export function useSubmission() {
  const [stage, setStage] = useState<SubmissionStage>('open');
  // A second press may come before the next render.
  const latest = useRef(stage);
  // Kept until the form is refused: a refusal may be remembered under its key.
  const key = useRef('');
  return {
    stage,
    getKey: () => key.current,
    moveTo(next: SubmissionStage) {
      latest.current = next;
      if (next === 'open') key.current = createUuid();
      setStage(next);
    },
    isUnderWay: () => latest.current === 'sending',
    isLocked: () => latest.current === 'sending' || latest.current === 'sent',
  };
}

/** A text tells of a form that was taken, but answered with nothing to show. */
export type SubmitFailure = { error: unknown } | string;

export function stageAfterError(error: unknown): SubmissionStage {
  if (isReplyLost(error)) return 'unconfirmed';
  // The answers were changed after a try whose reply was lost, and that one had arrived.
  return isErrorOfType(error, 422, 'IDEMPOTENCY_KEY_REUSED') ? 'sent' : 'open';
}
