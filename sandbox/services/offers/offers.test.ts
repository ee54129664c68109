import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test.each([
  ['{"latitude":40.7,"longitude":-74}', 200],
  ['{"latitude":40.7}', 400],
  ['here', 400],
])('offers near %s are answered with %d', async (position, status) => {
  const { access_token: token } = await sandbox.signIn('checking only');
  const path = `/halden/offers/v1/upside?q=${encodeURIComponent(position)}`;
  expect((await sandbox.get(path, { token })).status).toBe(status);
});

test('an offer can be claimed for some hours, and only a few on one day', async () => {
  sandbox.startAfresh();
  let { access_token: token } = await sandbox.signIn('collects points');
  const claim = async (number: number) => {
    const order = { upside_offer_id: `offer-${number}`, upside_location_id: `site-${number}` };
    return (await sandbox.post('/halden/offers/v1/upside/claim', order, { token })).body.type;
  };
  const readClaimed = async () => {
    const path = `/halden/offers/v1/upside?q=${encodeURIComponent('{"latitude":1,"longitude":1}')}`;
    const { offers } = (await sandbox.get(path, { token })).body;
    return offers.filter(({ isActive }: { isActive: boolean }) => isActive).length;
  };
  for (const number of [1, 2, 3]) expect(await claim(number)).toBeUndefined();
  expect(await claim(4)).toBe('DAILY_LIMIT_REACHED');
  expect(await readClaimed()).toBe(3);
  await sandbox.post('/sandbox/clock', { advanceMs: 24 * 60 * 60 * 1000 });
  token = (await sandbox.signIn('collects points')).access_token;
  expect(await readClaimed()).toBe(0);
});
