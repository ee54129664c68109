import { decodeJwt } from 'jose';
import { bearerTokenOf } from '../services/identity/accessToken.ts';
import { perState } from './perState.ts';
import type { SandboxState } from './SandboxState.ts';

type Reading = { at: number; reply: Response };

/** Books that follow each command after a while; at once where `forMs` is 0. */
export const booksOf = perState(() => ({
  forMs: 0,
  /** When commands were taken. */
  changes: [0],
  /** What has been true for each customer, by what they asked for. */
  readings: new Map<string, Reading[]>(),
}));

/** The books have all that was done until now. */
export function catchUp(state: SandboxState) {
  const books = booksOf(state);
  books.changes = [0];
  books.readings.clear();
}

/** What is drawn up for whoever asks, and expires with the next. */
const DRAWN_UP_ANEW = /\/(settlement-options|link-token[^/]*)$/;

/** A read gets what was true before the first command that the books don't have yet, or was read soonest after it. */
export function lateReply(state: SandboxState, request: Request, reply: Response): Response {
  const { forMs, changes, readings } = booksOf(state);
  const token = bearerTokenOf(request.headers);
  const isOffer = DRAWN_UP_ANEW.test(new URL(request.url).pathname);
  if (forMs === 0 || !token || !reply.ok || isOffer) return reply;
  const now = Date.now();
  if (request.method !== 'GET') {
    changes.push(now);
    return reply;
  }
  // The card issuer's tokens tell nothing.
  const who = token.includes('.') ? decodeJwt(token).sub : token;
  const question = `${who} ${request.url}`;
  const known = readings.get(question) ?? [];
  // Between two commands, one says what all do.
  const before = known.filter(({ at }) => at < (changes.at(-1) ?? 0)).slice(-5);
  readings.set(question, [...before, { at: now, reply: reply.clone() }]);
  const missing = changes.findIndex((at) => at > now - forMs);
  if (missing < 0) return reply;
  const [from = 0, until = 0] = changes.slice(missing - 1);
  const told =
    known.findLast(({ at }) => at >= from && at < until) ?? known.find(({ at }) => at >= until);
  return told ? told.reply.clone() : reply;
}
