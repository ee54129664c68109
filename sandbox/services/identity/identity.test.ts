/*
 * Drives the sign-in service through its routes, as an app would: by code, by secret, by refresh
 * token and by revoking. One sandbox serves the whole run and is set afresh before each test,
 * because tests spend codes, move the clock and open accounts. Time limits are reached by posting
 * to the sandbox's clock, not by waiting. What a token says is checked by its scope, its decoded
 * claims or the status that a route answers with.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { decodeJwt } from 'jose';
import {
  AUTH0_PASSWORDLESS_GRANT_TYPE,
  AUTH0_SSN_REALM,
} from '../../../src/core/auth/endpoints.ts';
import {
  KELVRA_USER_ID_JWT_KEY,
  SSN_VERIFICATION_USER_EMAIL_JWT_KEY,
  USER_LEGACY_ENROLLMENTS,
} from '../../../src/core/session/claims.ts';
import type { Situation } from '../../customers/Customer.ts';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(() => sandbox.startAfresh());
afterAll(() => sandbox.close());

const refresh = (refresh_token?: string) =>
  sandbox.post('/auth/oauth/token', { grant_type: 'refresh_token', refresh_token });

/**
 * Gives the whole reply, not just the tokens, so that tests of refusals can use it too.
 */
async function signInByCode(situation: Situation) {
  const { phone, code } = customerWho(situation);
  await sandbox.startCode(phone);
  return sandbox.grantByCode(phone, code);
}

test.each<[Situation, string]>([
  ['new', 'onboarding'],
  ['checking only', 'login_with_passcode'],
  ['must set a passcode', 'set_passcode'],
  ['must give last four digits', 'verify_last_four_ssn'],
])('after the code, a customer who is "%s" gets the scope "%s"', async (situation, scope) => {
  expect((await signInByCode(situation)).body.scope).toBe(scope);
});

test.each<Situation>(['checking only', 'must give last four digits', 'must open a magic link'])(
  'of a customer who is "%s" a code alone opens no more than the name',
  async (situation) => {
    const token = (await signInByCode(situation)).body.access_token;
    const statusOf = async (path: string) => (await sandbox.get(path, { token })).status;
    expect(await statusOf('/zarrow/profile/user/limited')).toBe(200);
    for (const path of ['banking/pockets', 'banking/cards', 'profile/user']) {
      // The path stands beside the status so that a failure names the path that was open.
      expect([path, await statusOf(`/zarrow/${path}`)]).toEqual([path, 403]);
    }
  },
);

test('a phone without an account gives a token without a user', async () => {
  // Nobody holds this number, so asking for a code makes an identity for it, kept as +13125550199.
  // The sign-in then finds that same identity.
  await sandbox.startCode('3125550199');
  const { body } = await sandbox.grantByCode('3125550199', '123456');
  // The array makes the claim's name one literal key; as a plain string, dots in it would be read
  // as a path into nested objects.
  expect(decodeJwt(body.access_token)).not.toHaveProperty([KELVRA_USER_ID_JWT_KEY]);
});

test('the last four digits lead on to setting a passcode', async () => {
  const { body: byCode } = await signInByCode('must give last four digits');
  const username = String(decodeJwt(byCode.access_token)[SSN_VERIFICATION_USER_EMAIL_JWT_KEY]);
  // Name and token must lead to the same customer; otherwise even the right digits are answered
  // with "Wrong email or password."
  const answer = { realm: AUTH0_SSN_REALM, username, token: byCode.access_token };
  // One wrong answer is far from the ten that block an account, and the right one after it sets
  // the count back to zero.
  const wrong = await sandbox.grantBySecret({ ...answer, password: '0000' });
  expect(wrong).toMatchObject({ status: 403, body: { error: 'invalid_grant' } });
  const right = await sandbox.grantBySecret({ ...answer, password: '6789' });
  expect(right.body.scope).toBe('set_passcode');
});

test('a blocked account is told so', async () => {
  // The code itself is right. It is redeemed before the block is looked at, so the reply speaks of
  // the block and not of the code.
  expect((await signInByCode('blocked')).body.error_description).toBe('user is blocked');
});

test('a code is good once, for five minutes and for three tries', async () => {
  const { phone, code } = customerWho('checking only');
  const errorOf = async (otp: string) => (await sandbox.grantByCode(phone, otp)).body.error;

  await sandbox.startCode(phone);
  expect(await errorOf(code)).toBeUndefined();
  expect(await errorOf(code)).toBe('invalid_grant');

  await sandbox.startCode(phone);
  // Moves the clock by just the life of a code, so the code must be refused at the limit itself
  // and not only after it.
  await sandbox.post('/sandbox/clock', { advanceMs: 5 * 60 * 1000 });
  expect(await errorOf(code)).toBe('invalid_grant');

  await sandbox.startCode(phone);
  for (const wrong of ['000000', '000001', '000002']) {
    expect(await errorOf(wrong)).toBe('invalid_grant');
  }
  // The three wrong tries are each told `invalid_grant`. Only the fourth try hears of too many,
  // although its code is right.
  expect(await errorOf(code)).toBe('too_many_attempts');
});

test('each refresh replaces the refresh token; the old one is taken for another minute only', async () => {
  const signedIn = await sandbox.signIn('checking only');
  const first = await refresh(signedIn.refresh_token);
  expect(first.body.scope).toBe('vantu');
  // As after a reply that got lost.
  const again = await refresh(signedIn.refresh_token);
  expect(again.status).toBe(200);
  // The first refresh gave the old token 60 seconds, and using it again didn't lengthen them. A
  // token is taken only while its end lies after now, so a full minute is enough to end it.
  await sandbox.post('/sandbox/clock', { advanceMs: 60 * 1000 });
  expect((await refresh(signedIn.refresh_token)).body.error).toBe('invalid_grant');
  // The token from the second refresh is still the current one, so the overlap doesn't limit it.
  expect((await refresh(again.body.refresh_token)).status).toBe(200);
});

test('an access token holds for an hour and until its sign-in is revoked', async () => {
  const { access_token, refresh_token } = await sandbox.signIn('checking only');
  const statusWith = async (token?: string) =>
    (await sandbox.get('/zarrow/profile/user', { token })).status;

  expect(await statusWith(access_token)).toBe(200);
  // Changes the end of the signature while the claims stay as they were.
  expect(await statusWith(`${access_token.slice(0, -3)}abc`)).toBe(401);
  expect(await statusWith()).toBe(401);

  await sandbox.post('/sandbox/clock', { advanceMs: 60 * 60 * 1000 });
  expect(await statusWith(access_token)).toBe(401);

  // The refresh token outlives the access token that came with it, so the sign-in goes on without
  // a new code.
  const { body: renewed } = await refresh(refresh_token);
  expect(await statusWith(renewed.access_token)).toBe(200);
  await sandbox.post('/auth/oauth/revoke', { token: renewed.refresh_token });
  // This access token is not an hour old yet: revoking by the refresh token ends the whole
  // sign-in.
  expect(await statusWith(renewed.access_token)).toBe(401);
});

test('a new product shows in the token after the refreshes it was told to take', async () => {
  let { refresh_token } = await sandbox.signIn('checking only');
  await sandbox.post('/sandbox/enrollments', {
    phone: customerWho('checking only').phone,
    enrollment: 'vantu_wallet',
    afterReads: 2,
  });
  const shows: boolean[] = [];
  for (let refreshes = 0; refreshes < 3; refreshes++) {
    const { body } = await refresh(refresh_token);
    refresh_token = body.refresh_token;
    // The claim holds JSON as text, so it is parsed before the product is looked for.
    const claim = String(decodeJwt(body.access_token)[USER_LEGACY_ENROLLMENTS]);
    shows.push('vantu_wallet' in JSON.parse(claim));
  }
  // With `afterReads: 2` the first two refreshes still give the old products, and the third shows
  // the new one.
  expect(shows).toEqual([false, false, true]);
});

// The first address is free and comes to belong to the new customer. The second has a holder
// already, so it goes on leading to that account.
test.each([
  ['nadia@example.com', 'user-2125550100'],
  ['carlos.reyes@example.com', 'user-2125550101'],
])('who signed up with %s is found by it, unless it is another’s', async (email, userId) => {
  const signUp = (await signInByCode('new')).body;
  const { access_token: token } = signUp;
  await sandbox.post('/zarrow/authentication/command', { command_name: 'CREATE_USER' }, { token });
  await sandbox.send('PATCH', '/zarrow/profile/user/onboarding/email', { email }, { token });
  const { phone } = customerWho('new');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment: 'vantu_banking' });
  // An address is adopted at the start of a token reply, and only once the customer's enrollments
  // show. The first refresh may be too early for that, so a second follows.
  await refresh((await refresh(signUp.refresh_token)).body.refresh_token);

  await sandbox.post('/auth/passwordless/start', { email, connection: 'email' });
  const { body } = await sandbox.post(
    '/auth/oauth/token',
    new URLSearchParams({
      grant_type: AUTH0_PASSWORDLESS_GRANT_TYPE,
      realm: 'email',
      username: email,
      otp: '123456',
    }),
  );
  expect(decodeJwt(body.access_token)[KELVRA_USER_ID_JWT_KEY]).toBe(userId);
});
