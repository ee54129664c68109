import { readMember } from '@/core/api/errors/readMember';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { isReplyLost } from '@/domain/transfers/execution/lostReplies';
import type { Removal } from './Removal';

const logger = new EnhancedLogger({ namespace: 'Linked accounts', teamTag: 'MONEY' });

/** "needed": the back end wants it kept. "unknown": nobody can tell. */
type RemovalEnding = 'removed' | 'needed' | 'failed' | 'unknown';

/** Sends a removal once. Where no clear answer comes, the list tells what became of it. */
export async function sendRemoval(
  removal: Pick<Removal, 'asyncRemoval' | 'isStillListed'>,
): Promise<RemovalEnding> {
  try {
    await removal.asyncRemoval();
    return 'removed';
  } catch (error) {
    logger.warn('A removal wasn’t confirmed', { error });
    const status = readMember(error, 'status');
    if (status === 403 || status === 409) return 'needed';
    // What the back end doesn't know may have been removed on another device.
    if (!isReplyLost(error) && status !== 404) return 'failed';
    return removal.isStillListed().then(
      (isListed) => (isListed ? 'failed' : 'removed'),
      () => 'unknown',
    );
  }
}
