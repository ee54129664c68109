import { createHttpFlagClient } from './createHttpFlagClient';

const CUSTOMER = { kind: 'user', key: 'u1' };
const OTHER = { kind: 'user', key: 'u2' };

type Served = Record<string, unknown> | 'down';
let served: Record<string, Served>;
let release: Record<string, () => void>;

beforeEach(() => {
  served = {};
  release = {};
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address) => {
    const key = new URL(String(address)).searchParams.get('key') ?? '';
    if (release[key]) await new Promise<void>((resolve) => (release[key] = resolve));
    const flags = served[key] ?? 'down';
    return flags === 'down' ? new Response('', { status: 503 }) : Response.json(flags);
  });
});

afterEach(() => jest.useRealTimers());

const createClient = () => createHttpFlagClient('http://localhost:1/flags-service');

test('a slow answer for an earlier identity never replaces the latest one', async () => {
  served = { u1: { greeting: 'first' }, u2: { greeting: 'second' } };
  release.u1 = () => {};
  const client = createClient();
  const earlier = client.identify(CUSTOMER);
  await client.identify(OTHER);
  release.u1();
  await earlier;
  expect(client.variation('greeting', '')).toBe('second');
});

test("when the service fails, the next customer gets defaults and not the last one's values", async () => {
  served = { u1: { greeting: 'first' } };
  const client = createClient();
  await client.identify(CUSTOMER);
  served = {};
  await expect(client.identify(CUSTOMER)).rejects.toThrow('503');
  expect(client.variation('greeting', 'default')).toBe('first');
  await expect(client.identify(OTHER)).rejects.toThrow('503');
  expect(client.variation('greeting', 'default')).toBe('default');
});

test.each([
  ['a text for a switch', 'true', false],
  ['a record for a list', { 0: 'gmail.com' }, []],
  ['nothing for a number', null, 3],
])('a value of another kind counts as none: %s', async (_, value, defaultValue) => {
  served = { u1: { flag: value } };
  const client = createClient();
  await client.identify(CUSTOMER);
  expect(client.variation<unknown>('flag', defaultValue)).toBe(defaultValue);
});

test('polling tells listeners about a change, and only about a change', async () => {
  jest.useFakeTimers();
  served = { u1: { config: { limit: 1 } } };
  const client = createClient();
  await client.identify(CUSTOMER);
  const listener = jest.fn();
  client.subscribe(listener);
  client.setConnectionMode('polling');

  const before = client.variation('config', {});
  await jest.advanceTimersByTimeAsync(10_000);
  expect(client.variation('config', {})).toBe(before);
  expect(listener).not.toHaveBeenCalled();

  served = { u1: { config: { limit: 2 } } };
  await jest.advanceTimersByTimeAsync(10_000);
  expect(client.variation('config', {})).toEqual({ limit: 2 });
  expect(listener).toHaveBeenCalledTimes(1);

  client.close();
  served = { u1: { config: { limit: 3 } } };
  await jest.advanceTimersByTimeAsync(10_000);
  expect(client.variation('config', {})).toEqual({ limit: 2 });
});
