import { hasNoAnswer } from '@/core/api/apiErrorPredicates';
import { waitAtMostUncovered } from '@/core/session/waitAtMostUncovered';
import { templateTs1 } from '@/core/strings/templateTs1';
import { RefusedPaymentError } from './createPaymentDesk';
import { LONGEST_REPLY_MS } from './lostReplies';
import './strings';

/**
 * For the `check` of a payment: refuses it unless what the back end tells now shows it as owed still. Many take payments
 * ahead, and would take one that was made on another device once more.
 */
export async function requireOwed<Now>(reading: Promise<Now>, isStillOwed: (now: Now) => boolean) {
  const answer = reading.then(
    (now) => (isStillOwed(now) ? 'owed' : 'changed'),
    (error) => (hasNoAnswer(error) ? 'no answer' : 'failed'),
  );
  switch (await waitAtMostUncovered(LONGEST_REPLY_MS, answer)) {
    case 'owed':
      return;
    case 'changed':
      throw refusal('transferOwedChangedText');
    case 'failed':
      throw refusal('transferOwedFailedText');
    default:
      throw refusal('transferOwedNoAnswerText');
  }
}

/**
 * The same where the customer saw that so many dollars were left. Gives what is left now, by which a second payment is known
 * that comes before the first one counts.
 */
export async function requireLeft(reading: Promise<number>, seen: number): Promise<number> {
  await requireOwed(reading, (now) => now >= seen);
  return reading;
}

const refusal = (text: string) =>
  new RefusedPaymentError({
    headerText: templateTs1('transferNotMadeErrorHeader'),
    subheaderText: templateTs1(text),
  });
