import { createHash } from 'node:crypto';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState, type AppStateStatus } from 'react-native';
import type { FlagClient, FlagContext } from '@/platform/flags/FlagClient';
import { openFlagSession as openOnPhone } from '@/platform/flags/openFlagSession';
import { openFlagSession as openInBrowser } from '@/platform/flags/openFlagSession.web';
import { createFlagClient } from './createFlagClient';

const STAND_IN = { key: 'key', standIn: 'http://localhost:1/flags' };
const BUCKET = { kind: 'preauth-user', key: 'bucket.3' };
const ANA = { kind: 'user', key: 'ana', firstName: 'Ana', email: 'ana@example.com' };
const BEN = { kind: 'user', key: 'ben' };

type Answer = Record<string, unknown> | 'down' | 'late';

/** What each person is served; one who isn't here has no flags. */
let served: Record<string, Answer>;

const toReply = (answer: Answer = {}) =>
  answer === 'down'
    ? new Response('', { status: 503 })
    : Response.json(
        Object.fromEntries(
          Object.entries(answer).map(([key, value]) => [key, { value, version: 1 }]),
        ),
      );

/** Who is asked for stands in the body alone: addresses end in the records of whoever passes them on. */
async function serve(body: unknown) {
  const context = JSON.parse(String(body));
  const { key } = context.user ?? context['preauth-user'] ?? context;
  while (served[key] === 'late') await new Promise((goOn) => setTimeout(goOn, 100));
  return toReply(served[key]);
}

const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

let client: FlagClient;
const greeting = () => client.variation('greeting', 'default');

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.useFakeTimers();
  AppState.currentState = 'active';
  served = {};
  // Browsers hash outside of JavaScript, for which played time doesn't wait.
  jest.spyOn(crypto.subtle, 'digest').mockImplementation(
    async (_, data) =>
      Uint8Array.from(
        createHash('sha256')
          .update(new Uint8Array(data as ArrayBuffer))
          .digest(),
      ).buffer,
  );
  jest.spyOn(globalThis, 'fetch').mockImplementation((_, init) => serve(init?.body));
});

afterEach(async () => {
  client.close();
  await pass(10_000);
  jest.useRealTimers();
});

describe.each([
  ['phones', openOnPhone],
  ['browsers', openInBrowser],
])('on %s', (_, open) => {
  beforeEach(() => {
    client = createFlagClient(async () => (context) => open(STAND_IN, context));
    client.setConnectionMode('polling');
  });

  /** Gives what is shown once the client has settled, which it does within 3 s. */
  async function identify(context: FlagContext) {
    const settled = jest.fn();
    client.identify(context).then(settled, settled);
    await pass(3000);
    expect(settled).toHaveBeenCalled();
    return greeting();
  }

  test("the device's values hold until a customer's are there, and those end with the session", async () => {
    served = { 'bucket.3': { greeting: 'device' }, ana: { greeting: 'ana' } };
    expect(await identify(BUCKET)).toBe('device');
    void client.identify(ANA);
    expect(greeting()).toBe('device');
    await pass(100);
    expect(greeting()).toBe('ana');
    void client.identify({ ...BUCKET });
    expect(greeting()).toBe('default');
    await pass(100);
    expect(greeting()).toBe('device');
  });

  test.each(['down', 'late'] as const)(
    'while the service is %s, nobody gets another’s values, and later their own',
    async (fault) => {
      served = { ana: { greeting: 'ana' }, ben: fault, 'bucket.3': { greeting: 'device' } };
      expect(await identify(ANA)).toBe('ana');
      expect(await identify(BEN)).toBe('default');
      expect(await identify(BUCKET)).toBe('device');
      expect(await identify({ ...BEN })).toBe('default');
      served.ben = { greeting: 'ben' };
      await pass(40_000);
      expect(greeting()).toBe('ben');
    },
  );

  test('whoever is identified anew keeps their values while the service is down', async () => {
    served = { ana: { greeting: 'ana' } };
    await identify(ANA);
    served = { ana: 'down' };
    expect(await identify({ ...ANA, firstName: 'Anna' })).toBe('ana');
    served = { ana: { greeting: 'anna' } };
    await pass(40_000);
    expect(greeting()).toBe('anna');
  });

  test('a slow answer for an earlier person never replaces the latest one’s', async () => {
    served = { ana: 'late', ben: { greeting: 'ben' } };
    void client.identify(ANA);
    await pass(100);
    expect(await identify(BEN)).toBe('ben');
    served.ana = { greeting: 'ana' };
    await pass(40_000);
    expect(greeting()).toBe('ben');
  });

  test('polling tells listeners about a change, and only about a change', async () => {
    served = { ana: { config: { limit: 1 } } };
    await identify(ANA);
    const listener = jest.fn();
    client.subscribe(listener);
    const before = client.variation('config', {});
    await pass(40_000);
    expect(client.variation('config', {})).toBe(before);
    expect(listener).not.toHaveBeenCalled();

    served = { ana: { config: { limit: 2 } } };
    await pass(40_000);
    expect(client.variation('config', {})).toEqual({ limit: 2 });
    expect(listener).toHaveBeenCalledTimes(1);
  });

  test('neither what is counted nor the log tells customers’ names and e-mail addresses', async () => {
    const log = (['log', 'info', 'warn', 'error', 'debug'] as const).map((name) =>
      jest.spyOn(console, name).mockClear(),
    );
    const asked = jest.mocked(fetch).mock.calls;
    client = createFlagClient(async () => (context) => open({ key: 'key' }, context));
    await identify(ANA);
    greeting();
    await pass(40_000);
    const counted = asked.filter(([address]) => String(address).includes('//events.'));
    expect(JSON.stringify(counted)).toContain('"ana\\"');
    expect(JSON.stringify(counted)).not.toMatch(/Ana|ana@example/);
    for (const print of log) expect(print).not.toHaveBeenCalled();
  });
});

test('an answer that was lost while a phone’s app was away holds nobody up', async () => {
  const listeners = jest.mocked(AppState.addEventListener).mock.calls;
  const setAppState = (state: AppStateStatus) => {
    for (const [, tell] of listeners) tell(state);
  };
  client = createFlagClient(async () => (context) => openOnPhone(STAND_IN, context));
  served = { ana: 'late', ben: { greeting: 'ben' } };
  void client.identify(ANA);
  await pass(100);
  setAppState('background');
  setAppState('active');
  served.ana = { greeting: 'ana' };
  await pass(200);
  expect(greeting()).toBe('ana');
  void client.identify(BEN);
  await pass(100);
  expect(greeting()).toBe('ben');
});

test('the app goes on without the service’s code, and has the values once it is there', async () => {
  let bring = () => {};
  const isThere = new Promise<void>((resolve) => (bring = resolve));
  client = createFlagClient(async () => {
    await isThere;
    return (context) => openInBrowser(STAND_IN, context);
  });
  served = { ana: { greeting: 'ana' } };
  const settled = jest.fn();
  void client.identify(ANA).then(settled);
  await pass(3000);
  expect(settled).toHaveBeenCalled();
  bring();
  await pass(100);
  expect(greeting()).toBe('ana');
});

test.each([
  ['a text for a switch', 'true', false],
  ['a record for a list', { 0: 'gmail.com' }, []],
  ['nothing for a number', null, 3],
])('a value of another kind counts as none: %s', async (_, value, defaultValue) => {
  served = { ana: { flag: value } };
  client = createFlagClient(async () => (context) => openInBrowser(STAND_IN, context));
  void client.identify(ANA);
  await pass(100);
  expect(client.variation<unknown>('flag', defaultValue)).toBe(defaultValue);
});
