import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { openSandbox } from '../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('nobody sees the accounts of others', async () => {
  const owner = await sandbox.signIn('everything');
  const other = await sandbox.signIn('checking only');
  const { body } = await sandbox.get('/zarrow/profile/user/enrollments', {
    token: owner.access_token,
  });
  const path = `/halden/crypto/v1/accounts/${body.enrollments.vantu_crypto.id}/portfolio`;
  const status = async (token: string) => (await sandbox.get(path, { token })).status;
  expect(await status(owner.access_token)).toBe(200);
  expect(await status(other.access_token)).toBe(404);
});
