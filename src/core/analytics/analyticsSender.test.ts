import { createAnalyticsClient } from '@/platform/analytics';
import { createAnalyticsSender } from './analyticsSender';

jest.mock('@/platform/createUuid', () => ({ createUuid: () => 'uuid' }));

const AT = new Date('2026-03-10T12:00:00Z');

test('five calls go out together, each for who it is about, and again when they weren’t taken', async () => {
  const request = jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(new Error('offline'));
  request.mockResolvedValue({ status: 200 } as Response);
  const { send, flush } = createAnalyticsSender('key-1');
  const client = createAnalyticsClient((call, user) => send(call, user, AT));

  await client.screen('Welcome', { visit: 1 });
  await client.track('Sign in: Clicked', {});
  await client.alias('user-1');
  await client.identify('user-1', { plus: true });
  expect(request).not.toHaveBeenCalled();
  await client.track('Paid', { amount: 5 });
  await client.reset();
  expect(request).toHaveBeenCalledTimes(1);
  await flush();

  const bodies = request.mock.calls.map(([, init]) => JSON.parse(String(init?.body)));
  expect(bodies[1].batch).toEqual(bodies[0].batch);
  expect(bodies[1]).toMatchObject({
    writeKey: 'key-1',
    batch: [
      { type: 'screen', name: 'Welcome', anonymousId: 'uuid', timestamp: AT.toISOString() },
      { type: 'track', event: 'Sign in: Clicked' },
      { type: 'alias', previousId: 'uuid', userId: 'user-1' },
      { type: 'identify', userId: 'user-1', traits: { plus: true } },
      { type: 'track', event: 'Paid', userId: 'user-1', properties: { amount: 5 } },
    ],
  });
  await flush();
  expect(request).toHaveBeenCalledTimes(2);
});
