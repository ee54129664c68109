/*
 * Runs the sender, the analytics client and the device's memory together, with fetch, the uuids
 * and the device id replaced. Each start() makes a new queue and a new client over the same
 * storage, so whatever one start knows of an earlier one went through that memory. Sending isn't
 * awaited by the client's calls, which is why tests flush or let pending promises settle before
 * they look at the requests.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAnalyticsClient } from '@/platform/analytics';
import { analyticsMemory } from './analyticsMemory';
import { createAnalyticsSender } from './analyticsSender';

/**
 * Jest lets a mock factory use an outer variable only if its name begins with `mock`. The count
 * runs on across tests, so ids are compared with each other, not with fixed values.
 */
let mockLastId = 0;
jest.mock('@/platform/createUuid', () => ({ createUuid: () => `uuid-${++mockLastId}` }));
jest.mock('@/platform/device/getDeviceId', () => ({ getDeviceId: async () => 'phone-1' }));

const AT = new Date('2026-03-10T12:00:00Z');
const request = jest.spyOn(globalThis, 'fetch');

/** What a start of the app sends with. */
function start() {
  const { send, flush } = createAnalyticsSender('key-1');
  const client = createAnalyticsClient((call, user) => send(call, user, AT), analyticsMemory);
  return { client, flush };
}

const sentBodies = () => request.mock.calls.map(([, init]) => JSON.parse(String(init?.body)));

beforeEach(async () => {
  await AsyncStorage.clear();
  // Every request is taken unless a test queues another answer first.
  request.mockReset().mockResolvedValue({ status: 200 } as Response);
});

test('five calls go out together, each for who it is about, and again when they weren’t taken', async () => {
  request.mockRejectedValueOnce(new Error('offline'));
  const { client, flush } = start();
  const { anonymousId } = await client.getUserInfo();

  await client.screen('Welcome', { visit: 1 });
  await client.track('Sign in: Clicked', {});
  await client.alias('user-1');
  await client.identify('user-1', { plus: true });
  expect(request).not.toHaveBeenCalled();
  // The fifth waiting call starts a flush by itself, as 5 % 5 is 0.
  await client.track('Paid', { amount: 5 });
  // A reset isn't sent, and it doesn't touch calls already waiting: 'Paid' still belongs to
  // user-1.
  await client.reset();
  // Lets the flush that nobody awaits get through its promises, fail, and put its calls back.
  await new Promise(setImmediate);
  expect(request).toHaveBeenCalledTimes(1);
  await flush();

  const bodies = sentBodies();
  // Equal down to messageId and timestamp, because both are fixed when a call is queued, not when
  // it is sent.
  expect(bodies[1].batch).toEqual(bodies[0].batch);
  const context = { device: { id: 'phone-1' } };
  expect(bodies[1]).toMatchObject({
    writeKey: 'key-1',
    batch: [
      { type: 'screen', name: 'Welcome', anonymousId, timestamp: AT.toISOString(), context },
      { type: 'track', event: 'Sign in: Clicked' },
      { type: 'alias', previousId: anonymousId, userId: 'user-1' },
      { type: 'identify', userId: 'user-1', traits: { plus: true } },
      { type: 'track', event: 'Paid', userId: 'user-1', properties: { amount: 5 }, context },
    ],
  });
  // The queue is empty after the 200, so this flush makes no request.
  await flush();
  expect(request).toHaveBeenCalledTimes(2);
});

test('how a partner’s visit ended is sent at once, and also while the page closes', async () => {
  const { client } = start();
  await client.screen('Welcome', {});
  expect(request).not.toHaveBeenCalled();
  // Only two calls wait, short of five, but this event is one of LAST_EVENTS and flushes at once,
  // taking the earlier call along.
  await client.track('WebEventPosted', { type: 'APPROVED' });
  await new Promise(setImmediate);
  expect(sentBodies()).toMatchObject([
    { batch: [{ name: 'Welcome' }, { event: 'WebEventPosted' }] },
  ]);
  // The body is far shorter than the 50,000 characters up to which keepalive is set.
  expect(request.mock.calls[0]?.[1]).toMatchObject({ keepalive: true });
});

test('who comes back is the same visitor, and another customer of the device is not', async () => {
  const visit = async (name: string, customer?: string) => {
    const { client, flush } = start();
    if (customer) await client.identify(customer, { email: 'ann@tamlo.example' });
    await client.track(name, {});
    await flush();
    return client;
  };
  await visit('Looked around');
  const ann = await visit('Signed in', 'ann');
  await visit('Came back');
  // The email was sent as a trait, but the memory stores no more than the two ids.
  expect(JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()))).not.toMatch(
    'email',
  );
  // Bob signs in while the device still remembers Ann, so he gets a new anonymousId instead of
  // continuing hers.
  await visit('Took over', 'bob');
  // Ann's client comes from an earlier start, yet its reset reaches the shared memory: the next
  // start finds neither Bob nor his id.
  await ann.reset();
  await ann.getUserInfo();
  await visit('Was signed out');

  const events = sentBodies().flatMap(({ batch }) => batch.filter(isEvent));
  // Skips the second and third events, which must repeat the first id; the comparison below checks
  // that.
  const [first, , , second, third] = events.map(({ anonymousId }) => anonymousId);
  expect(events.map((call) => [call.event, call.anonymousId, call.userId])).toEqual([
    ['Looked around', first, undefined],
    ['Signed in', first, 'ann'],
    ['Came back', first, 'ann'],
    ['Took over', second, 'bob'],
    ['Was signed out', third, undefined],
  ]);
  expect(new Set([first, second, third]).size).toBe(3);
});

test('a tab that another one signs out goes on with whoever the device has now', async () => {
  const [tab, other] = [start(), start()];
  await tab.client.identify('ann', {});
  await tab.client.getUserInfo();
  // Makes this client go by what the device remembers, here the customer the other tab has
  // identified.
  other.client.followMemory();
  await expect(other.client.getUserInfo()).resolves.toMatchObject({ userId: 'ann' });
  await tab.client.reset();
  await tab.client.identify('bob', {});
  const { anonymousId } = await tab.client.getUserInfo();
  other.client.followMemory();
  // The tab that was already open and a fresh start must both arrive at Bob and at the same
  // anonymousId.
  for (const { client } of [other, start()]) {
    await expect(client.getUserInfo()).resolves.toEqual({ anonymousId, userId: 'bob' });
  }
});

const isEvent = ({ type }: { type: string }) => type === 'track';
