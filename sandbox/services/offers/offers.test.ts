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
