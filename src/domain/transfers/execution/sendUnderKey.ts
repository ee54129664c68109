import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import { createUuid } from '@/platform/createUuid';
import { askAgain, isCutOff, isReplyLost, isUnanswered, LostReplyError } from './lostReplies';
import type { openVisit } from './openVisit';

/** The back end has taken an earlier try that differed a little, such as in its note. */
export class EarlierTryError extends Error {
  constructor() {
    super('An earlier try of this transfer has reached the back end');
    this.name = 'EarlierTryError';
  }
}

export const isKeyReused = (error: unknown) => isErrorOfType(error, 422, 'IDEMPOTENCY_KEY_REUSED');

type KeyedAttempt<Key, Reply> = {
  name: string;
  /** Gives way to the key of an earlier try that is still unsettled. */
  key: Key;
  send: (key: NoInfer<Key> | string) => Promise<Reply>;
  onReplyLost?: () => void;
};

/** The back end knows the key, so asking again, now or on a later visit, never moves money twice. */
export async function sendUnderKey<Key extends string | undefined, Reply>(
  visit: ReturnType<typeof openVisit>,
  { name, send, onReplyLost, ...attempt }: KeyedAttempt<Key, Reply>,
): Promise<Reply> {
  const earlier = visit.findUnsettled(name);
  const key: Key | string = earlier?.key ?? attempt.key;
  const leavesDoubt = earlier ? isUnanswered : isReplyLost;
  visit.settle(name);
  try {
    return await send(key).catch((error) => {
      if (!leavesDoubt(error)) throw error;
      if (isCutOff(error)) throw new LostReplyError(false);
      onReplyLost?.();
      return askAgain(() => send(key));
    });
  } catch (error) {
    if (error instanceof LostReplyError) visit.leaveUnsettled(name, { key });
    throw earlier && isKeyReused(error) ? new EarlierTryError() : error;
  }
}

/** Gives the same transfer the same key each time it is tried, and another transfer another one. */
export function idempotencyKeys() {
  const keys = new Map<string, string>();
  const given = new Set<string>();
  return {
    /** The first transfer takes the key that the screen was opened with. */
    keyOf(transfer: string, screenKey: string): string {
      const known = keys.get(transfer);
      if (known !== undefined) return known;
      const key = given.has(screenKey) ? createUuid() : screenKey;
      given.add(key);
      keys.set(transfer, key);
      return key;
    },
    /** Once it is made, the same amount between the same accounts is a new transfer. */
    forget: (transfer: string) => keys.delete(transfer),
  };
}
