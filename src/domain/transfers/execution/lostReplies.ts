import { readMember } from '@/core/api/apiErrorPredicates';
import { delay, waitAtMost } from '@/core/time/delay';
import { isDebitOCTTransferTimeoutError } from './transferErrors';

/** Nobody knows whether the transfer was made. */
export class LostReplyError extends Error {
  /** @param isNotSeen The accounts were looked at, and don't show it: it may still come. */
  constructor(readonly isNotSeen = false) {
    super('The reply to a transfer was lost');
    this.name = 'LostReplyError';
  }
}

/** Signing out ends all requests, wherever they have got to. */
export const isCutOff = (error: unknown) => readMember(error, 'name') === 'AbortError';

/** The back end may have done the work all the same. A refusal, in contrast, is an answer. */
export function isReplyLost(error: unknown): boolean {
  const status = readMember(error, 'status');
  if (isCutOff(error) || error instanceof LostReplyError) return true;
  return typeof status === 'string' || (typeof status === 'number' && status >= 500);
}

/** The last one: the first try is still being worked on. */
const TURNED_AWAY: unknown[] = [401, 408, 429, 409];

/** A repeat that is turned away at the door says nothing of what became of the first try. */
export const isUnanswered = (error: unknown): boolean =>
  isReplyLost(error) ||
  (TURNED_AWAY.includes(readMember(error, 'status')) && !isDebitOCTTransferTimeoutError(error));

/** A request may take a minute to fail, and the customer can't leave meanwhile. */
const LONGEST_REPLY_MS = 15_000;
export const LONGEST_LOOK_MS = 5000;

/** Before each look: the back end needs a moment to post what moved. */
export const PAUSES_MS = [1000, 2000, 4000];

/** A reply that takes too long counts as lost, though the back end may still be at work. */
export async function replyInTime<Reply>(request: Promise<Reply>): Promise<Reply> {
  const answer = await waitAtMost(
    LONGEST_REPLY_MS,
    request.then((reply) => ({ reply })),
  );
  if (!answer) throw new LostReplyError();
  return answer.reply;
}

/** Asks again for the reply to a request that does its work once, however often it is sent. */
export async function askAgain<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  for (const pause of PAUSES_MS) {
    await delay(pause);
    try {
      const answer = await waitAtMost(
        LONGEST_LOOK_MS,
        send().then((reply) => ({ reply })),
      );
      if (answer) return answer.reply;
    } catch (error) {
      if (!isUnanswered(error)) throw error;
      if (isCutOff(error)) break;
    }
  }
  throw new LostReplyError();
}
