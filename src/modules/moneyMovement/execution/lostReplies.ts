import { readMember } from '@/core/api/errors/readMember';
import { delay } from '@/core/time/delay';

/** Nobody knows whether the transfer was made, or the accounts show that it wasn't. */
export class LostReplyError extends Error {
  constructor(readonly isKnownNotMade: boolean) {
    super('The reply to a transfer was lost');
    this.name = 'LostReplyError';
  }
}

/** The back end may have done the work all the same. A refusal, in contrast, is an answer. */
export function isReplyLost(error: unknown): boolean {
  const status = readMember(error, 'status');
  return typeof status === 'string' || (typeof status === 'number' && status >= 500);
}

/** Before each look: the back end needs a moment to post what moved. */
const PAUSES_MS = [1000, 2000, 4000];

/** Asks again for the reply to a request that does its work once, however often it is sent. */
export async function askAgain<Reply>(send: () => Promise<Reply>): Promise<Reply> {
  for (const pause of PAUSES_MS) {
    await delay(pause);
    try {
      return await send();
    } catch (error) {
      if (!isReplyLost(error)) throw error;
    }
  }
  throw new LostReplyError(false);
}

/** Resolves once the accounts show something that they didn't show before the transfer. */
export async function lookForTraces(
  read: () => Promise<string[] | undefined>,
  before: string[],
  pauses = PAUSES_MS,
): Promise<void> {
  let traces: string[] | undefined;
  for (const pause of pauses) {
    await delay(pause);
    traces = await read();
    if (traces?.some((trace) => !before.includes(trace))) return;
  }
  throw new LostReplyError(traces !== undefined);
}
