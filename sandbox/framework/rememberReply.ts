import { typeError } from './ApiError.ts';
import type { SandboxState } from './SandboxState.ts';

export type RememberedReply = { request: string; reply: Promise<unknown> };

/**
 * Does the work of a key once: the same request again gets the first reply, another request under
 * the same key is refused. A refused request did no work, so its key may be used again.
 */
export function rememberReply(
  state: SandboxState,
  key: string,
  request: string,
  work: () => Promise<unknown>,
): Promise<unknown> {
  const known = state.rememberedReplies.get(key);
  if (known) {
    if (known.request !== request) throw typeError(422, 'IDEMPOTENCY_KEY_REUSED');
    return known.reply;
  }
  const reply = work();
  state.rememberedReplies.set(key, { request, reply });
  reply.catch(() => state.rememberedReplies.delete(key));
  return reply;
}
