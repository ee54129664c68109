import { readMember } from '@/core/api/apiErrorPredicates';
import { delay, waitAtMost } from '@/core/time/delay';
import { isDebitOCTTransferTimeoutError } from './transferErrors';

/** Nobody knows whether the transfer was made, or the accounts show that it wasn't. */
export class LostReplyError extends Error {
  constructor(readonly isKnownNotMade: boolean) {
    super('The reply to a transfer was lost');
    this.name = 'LostReplyError';
  }
}

/** Signing out ends all requests, wherever they have got to. */
export const isCutOff = (error: unknown) => readMember(error, 'name') === 'AbortError';

/** The back end may have done the work all the same. A refusal, in contrast, is an answer. */
export function isReplyLost(error: unknown): boolean {
  const status = readMember(error, 'status');
  if (isCutOff(error)) return true;
  return typeof status === 'string' || (typeof status === 'number' && status >= 500);
}

/** A repeat that is turned away at the door says nothing of what became of the first try. */
export function isUnanswered(error: unknown): boolean {
  const status = readMember(error, 'status');
  const isTurnedAway = status === 401 || status === 408 || status === 429;
  return isReplyLost(error) || (isTurnedAway && !isDebitOCTTransferTimeoutError(error));
}

/** The customer can't leave during a look, and a request may take a minute to fail. */
export const LONGEST_LOOK_MS = 10_000;

/** Before each look: the back end needs a moment to post what moved. */
export const PAUSES_MS = [1000, 2000, 4000];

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
  throw new LostReplyError(false);
}
