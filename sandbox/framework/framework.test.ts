import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { customerWho, openSandbox } from '../testing/openSandbox.ts';

const NAME = '/zarrow/profile/user/onboarding/name';
const USER = '/zarrow/profile/user';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(async () => {
  sandbox.startAfresh();
  token = (await sandbox.signIn('checking only')).access_token;
});
afterAll(() => sandbox.close());

const rename = (first_name: string, key?: string) =>
  sandbox.send(
    'PATCH',
    NAME,
    { first_name, last_name: 'Reyes' },
    { token, headers: key ? { 'idempotency-key': key } : {} },
  );
const firstName = async () => (await sandbox.get(USER, { token })).body.first_name;

test('the same idempotency key does the work once and takes no other body', async () => {
  await rename('Ana', 'key-1');
  await rename('Bea');
  expect((await rename('Ana', 'key-1')).status).toBe(200);
  expect(await firstName()).toBe('Bea');
  expect((await rename('Cleo', 'key-1')).status).toBe(422);
});

test('an idempotency key is one customer’s own, also where some may ask who aren’t signed in', async () => {
  const other = (await sandbox.signIn('everything')).access_token;
  const accept = async (from: string) => {
    const body = { command_name: 'ACCEPT_TERMS_AND_CONDITIONS', application_id: 'a', tcs: [] };
    const sending = { token: from, headers: { 'idempotency-key': 'key-1' } };
    return (await sandbox.post('/zarrow/onboarding/command', body, sending)).body.tc_id;
  };
  const first = await accept(token);
  expect(await accept(token)).toBe(first);
  expect(await accept(other)).not.toBe(first);
});

test('customers reach nothing under the name of another', async () => {
  const own = 'user-2125550101';
  const other = 'user-2125550102';
  const statusOf = async (path: string) => (await sandbox.get(path, { token })).status;
  expect(await statusOf(`/zarrow/banking/pockets?user_id=${own}`)).toBe(200);
  expect(await statusOf(`/zarrow/banking/pockets?user_id=${other}`)).toBe(403);
  expect(await statusOf(`/halden/user-features/v1/users/${other}`)).toBe(403);
});

test('a refused request does no work, a lost reply does it all the same', async () => {
  const fault = { method: 'PATCH', path: '/zarrow/profile/*', times: 1 };
  await sandbox.post('/sandbox/fault', { ...fault, status: 503, body: { type: 'DOWN' } });
  expect(await rename('Ana')).toEqual({ status: 503, body: { type: 'DOWN' } });
  expect(await firstName()).toBe('Carlos');

  await sandbox.post('/sandbox/fault', { ...fault, loseReply: true });
  await expect(rename('Bea')).rejects.toThrow();
  expect(await firstName()).toBe('Bea');
  expect((await rename('Cleo')).status).toBe(200);
});

test('a read follows the customer’s own commands late, whatever analytics is told meanwhile', async () => {
  await sandbox.post('/sandbox/late-books', { forMs: 60_000 });
  const headers = { authorization: 'Basic c3RhbmQtaW46' };
  await sandbox.post('/segment/v1/b', { batch: [] }, { headers });
  expect(await firstName()).toBe('Carlos');
  await rename('Ana');
  expect(await firstName()).toBe('Carlos');
  await sandbox.post('/sandbox/late-books', { forMs: 0 });
  expect(await firstName()).toBe('Ana');
});

test('two sessions share nothing, and a reset forgets who was signed in', async () => {
  await rename('Ana');
  sandbox.startAfresh();
  expect((await sandbox.get(USER, { token })).status).toBe(401);
  token = (await sandbox.signIn('checking only')).access_token;
  expect(await firstName()).toBe(customerWho('checking only').firstName);
  await sandbox.post('/sandbox/reset', {});
  expect((await sandbox.get(USER, { token })).status).toBe(401);
});

test('the record of requests tells tokens apart but gives no secret away', async () => {
  await firstName();
  const { body } = await sandbox.get('/sandbox/requests');
  expect(body.at(-1)).toMatchObject({ path: USER, status: 200, tokenId: expect.any(String) });
  const { passcode, code } = customerWho('checking only');
  const text = JSON.stringify(body);
  for (const secret of [token, `"${passcode}"`, `"${code}"`]) expect(text).not.toContain(secret);
});
