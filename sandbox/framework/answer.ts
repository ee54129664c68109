import { bearerTokenOf, readAccessToken, tokenIdOf } from '../services/identity/accessToken.ts';
import { typeError } from './ApiError.ts';
import type { Call, CustomerCall, Route } from './route.ts';
import type { SandboxState } from './SandboxState.ts';
import { requireScope } from './scopes.ts';

export type RememberedReply = { request: string; reply: Promise<unknown> };

const IDEMPOTENCY_KEY = 'idempotency-key';

/** Runs a route's handler for whoever may call it. */
export async function answer(route: Route, call: Call<unknown>): Promise<unknown> {
  const token = bearerTokenOf(call.headers);
  if (route.open) {
    return once(call, tokenIdOf(token) ?? 'anyone', async () => route.answer(call as Call<never>));
  }
  const signedIn = token ? await readAccessToken(call.state, token) : undefined;
  if (!signedIn) throw typeError(401, 'UNAUTHORIZED');
  const { grant, scopes } = signedIn;
  const { customer } = grant;
  requireScope(grant, scopes, call.path, fieldOf(call.body, 'command_name'));
  refuseOthersData(call, customer.userId);
  const customerCall: CustomerCall<unknown> = { ...call, customer, grant, scopes };
  const work = async () => route.answer(customerCall as CustomerCall<never>);
  return route.ignoresKeys ? work() : once(call, customer.id, work);
}

/** Customers only name themselves as the user of a request. */
function refuseOthersData({ params, query, body }: Call<unknown>, userId: string | undefined) {
  const named = [params.userId, query.user_id, fieldOf(body, 'user_id')];
  if (named.some((user) => user !== undefined && user !== userId))
    throw typeError(403, 'FORBIDDEN');
}

function once(call: Call<unknown>, caller: string, work: () => Promise<unknown>) {
  const key = call.headers.get(IDEMPOTENCY_KEY) ?? fieldOf(call.body, 'idempotency_key');
  if (!key) return work();
  const request = JSON.stringify([call.path, call.body]);
  return rememberReply(call.state, `${caller} ${key}`, request, work);
}

const fieldOf = (body: unknown, name: string): unknown =>
  typeof body === 'object' && body !== null ? (body as Record<string, unknown>)[name] : undefined;

/**
 * Does the work of a key once: the same request again gets the first reply, another request under
 * the same key is refused. A refused request did no work, so its key may be used again.
 */
function rememberReply(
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
