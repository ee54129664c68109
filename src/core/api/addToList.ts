import { isNotSent, isReplyLost } from './lostReply';

/** What lists held ahead of commands of which nobody knows how they ended, by what was asked for. */
const heldBefore = new Map<string, string[]>();

/**
 * For a command that is known by what is new on a list. The same again, while nobody knows, goes by what was there ahead of
 * the first try, and so finds what that has added.
 */
export async function addToList<Result extends { error?: unknown }>(
  asked: object,
  readIds: () => Promise<string[]>,
  send: (held?: string[]) => Result | PromiseLike<Result>,
): Promise<Result> {
  const name = JSON.stringify(asked);
  const held = heldBefore.get(name) ?? (await readIds().catch(() => undefined));
  const result = await send(held);
  if (held && isReplyLost(result.error)) heldBefore.set(name, held);
  // What wasn't sent says nothing of the try before.
  else if (!isNotSent(result.error)) heldBefore.delete(name);
  return result;
}
