import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { decodeJwt } from 'jose';
import { USER_LEGACY_ENROLLMENTS } from '../../../src/core/session/claims.ts';
import { AccountType, type TestUser } from '../../../src/developerTools/testAccount/endpoints.ts';
import { openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test('makes customers of every kind, each of whom can sign in and has that product', async () => {
  const names: string[] = [];
  for (const accountType of Object.keys(AccountType)) {
    const made = await sandbox.post('/test-data/user', { accountType });
    const { email, passcode }: TestUser = made.body;
    const { body } = await sandbox.grantBySecret({ username: email, password: passcode });
    const products = JSON.parse(String(decodeJwt(body.access_token)[USER_LEGACY_ENROLLMENTS]));
    expect(Object.keys(products)).not.toEqual([]);
    names.push(email);
  }
  expect(new Set(names).size).toBe(12);
});
