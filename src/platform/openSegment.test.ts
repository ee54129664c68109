import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SegmentClient } from './analytics';

jest.mock('expo-crypto', () => ({ getRandomValues: crypto.getRandomValues.bind(crypto) }));

const AT = new Date('2026-03-10T12:00:00Z');

type Call = { event?: string; userId?: string; anonymousId?: string; timestamp: string };

const sent: Call[] = [];

async function answer(address: string, init?: RequestInit) {
  if (address !== 'https://api.segment.io/v1/b') throw new Error('Not to be had');
  sent.push(...JSON.parse(String(init?.body)).batch);
  return Response.json({});
}

/** A start of the app. */
async function start(): Promise<SegmentClient> {
  jest.resetModules();
  jest.doMock('@react-native-async-storage/async-storage', () => ({
    default: AsyncStorage,
  }));
  Object.assign(require('react-native').NativeModules, {
    AnalyticsReactNative: {
      getContextInfo: async () => ({ deviceId: 'phone-1', appVersion: '1.0.0' }),
    },
    Sovran: { getConstants: () => ({}), addListener() {}, removeListeners() {} },
  });
  globalThis.fetch = answer as typeof fetch;
  const opened = require('./openSegment').openSegment({ key: 'key-1' });
  await jest.advanceTimersByTimeAsync(1000);
  return opened;
}

beforeEach(() => jest.useFakeTimers());

afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

test('two customers of a phone are two visitors, also after a restart and without Segment’s settings', async () => {
  const first = await start();
  await first.track('Looked around', {}, AT);
  await first.identify('ann', {}, AT);
  await first.track('Paid', { amount: 5 }, AT);
  await jest.advanceTimersByTimeAsync(60_000);

  const next = await start();
  await next.track('Came back', {}, AT);
  await next.identify('ben', {}, AT);
  await next.track('Took over', {}, AT);
  await next.reset('', {}, AT);
  await next.track('Signed out', {}, AT);
  await jest.advanceTimersByTimeAsync(60_000);

  const calls = sent.filter(({ timestamp }) => timestamp === AT.toISOString());
  const find = (name: string) => calls.find(({ event }) => event === name);
  const [ann, ben, nobody] = ['Paid', 'Took over', 'Signed out'].map(
    (name) => find(name)?.anonymousId,
  );
  expect(
    calls.flatMap(({ event, anonymousId, userId }) =>
      event ? [[event, anonymousId, userId]] : [],
    ),
  ).toEqual([
    ['Looked around', ann, undefined],
    ['Paid', ann, 'ann'],
    ['Came back', ann, 'ann'],
    ['Took over', ben, 'ben'],
    ['Signed out', nobody, undefined],
  ]);
  expect(new Set([ann, ben, nobody]).size).toBe(3);
  expect(find('Paid')).toMatchObject({
    properties: { amount: 5 },
    context: { device: { id: 'phone-1' } },
  });
});
