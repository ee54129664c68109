import { bearerTokenOf, readAccessToken } from '../services/identity/accessToken.ts';
import type { SandboxState } from './SandboxState.ts';

/**
 * For the customer who gets bare replies, a reply without the members that the back end may leave out; for everybody
 * else, the reply. `price` is that member of any record, `order.price` only of records that are called "order".
 */
export async function bareFor(
  { state, headers }: { state: SandboxState; headers: Headers },
  reply: unknown,
  mayLack: string[] = [],
) {
  const token = bearerTokenOf(headers);
  if (mayLack.length === 0 || !token || reply instanceof Response) return reply;
  const signedIn = await readAccessToken(state, token);
  return signedIn?.grant.customer.getsBareReplies ? without(new Set(mayLack), reply) : reply;
}

function without(names: Set<string>, value: unknown, record = ''): unknown {
  if (Array.isArray(value)) return value.map((one) => without(names, one, record));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !names.has(name) && !names.has(`${record}.${name}`))
      .map(([name, member]) => [name, without(names, member, name)]),
  );
}
