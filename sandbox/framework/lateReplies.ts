import { decodeJwt } from 'jose';
import { bearerTokenOf } from '../services/identity/accessToken.ts';
import { perState } from './perState.ts';
import type { SandboxState } from './SandboxState.ts';

type Reading = { at: number; reply: Response };

/** Books that follow a command only after a while; at once where `forMs` is 0. */
export const booksOf = perState(() => ({
  forMs: 0,
  changedAt: 0,
  /** What each customer was answered last, by what they asked for. */
  readings: new Map<string, Reading>(),
}));

/** While the books are late, a read gets the reply that it got before the last command. */
export function lateReply(state: SandboxState, request: Request, reply: Response): Response {
  const books = booksOf(state);
  const token = bearerTokenOf(request.headers);
  if (books.forMs === 0 || !token || !reply.ok) return reply;
  const now = Date.now();
  if (request.method !== 'GET') {
    books.changedAt = now;
    return reply;
  }
  const question = `${decodeJwt(token).sub} ${request.url}`;
  const known = books.readings.get(question);
  const isLate = now < books.changedAt + books.forMs;
  if (known && isLate && known.at < books.changedAt) return known.reply.clone();
  books.readings.set(question, { at: now, reply: reply.clone() });
  return reply;
}
