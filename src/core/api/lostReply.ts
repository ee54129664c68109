import { readMember } from './apiErrorPredicates';

/**
 * What a repeat of a request may be told while the first one is still being worked on, or at the door.
 * It says nothing of what became of the first.
 */
const TURNED_AWAY: unknown[] = [401, 409, 429];

/**
 * Whether a failure leaves open what the back end did. Its own answer is a refusal; no answer, a
 * time-out, or the word of something that stands before it or broke within it says nothing.
 */
export function isReplyLost(
  error: unknown,
  { isRepeat = readMember(error, 'isRepeat') === true } = {},
): boolean {
  const status = readMember(error, 'status');
  // Signing out ends all requests, wherever they have got to.
  if (readMember(error, 'name') === 'AbortError') return true;
  if (isNotSent(error)) return false;
  if (isRepeat && TURNED_AWAY.includes(status)) return true;
  return typeof status === 'string' || status === 408 || Number(status) >= 500;
}

/** Whether a command never left the device, as there was no network. */
export const isNotSent = (error: unknown) => readMember(error, 'isNotSent') === true;

/** How a command ends that the back end has said yes to, while what it tells doesn't follow. */
export const NOT_SHOWN = { status: 'CUSTOM_ERROR', error: 'not shown' } as const;

/** Whether the back end has said yes, and only doesn't show the change yet. */
export const isNotShown = (error: unknown) => readMember(error, 'error') === NOT_SHOWN.error;
