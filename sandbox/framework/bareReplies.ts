import { bearerTokenOf, readAccessToken } from '../services/identity/accessToken.ts';
import type { Call } from './route.ts';

/**
 * For the customer who gets bare replies, a reply without the members that the back end may leave out, and with null for
 * each empty list; for everybody else, the reply. `price` is that member of any record, `order.price` only of records
 * that are called "order", and `[].price` of those in a reply that is a list.
 */
export async function bareFor(
  { state, headers, params }: Pick<Call, 'state' | 'headers' | 'params'>,
  reply: unknown,
  mayLack: string[] = [],
) {
  if (reply instanceof Response) return reply;
  const token = bearerTokenOf(headers);
  const signedIn = token ? await readAccessToken(state, token) : undefined;
  // Some services know customers by their id alone.
  const customer =
    signedIn?.grant.customer ?? state.customers.find(({ userId }) => userId === params.user);
  if (!customer?.getsBareReplies) return reply;
  // Who is known by their id alone is asked about by a partner's code, which wants its lists.
  return signedIn && isEmptyList(reply) ? null : without(new Set(mayLack), reply);
}

function without(names: Set<string>, value: unknown, record = ''): unknown {
  if (Array.isArray(value)) return value.map((one) => without(names, one, record || '[]'));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !names.has(name) && !names.has(`${record}.${name}`))
      .map(([name, member]) => [name, isEmptyList(member) ? null : without(names, member, name)]),
  );
}

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;
