/*
 * These tests walk through the ways back into an account: setting or resetting a passcode, opening
 * a magic link, recovering, merging and claiming. Each starts from a demo customer picked by
 * situation and goes through the sandbox's routes, with the state reset in between. Many effects
 * show in the next tokens and not in a command's reply, so the tests refresh a session and look at
 * its scope or user id. The order and number of those refreshes matter.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { decodeJwt } from 'jose';
import { isDeadLinkApiError } from '../../../src/core/api/apiErrorPredicates';
import { AUTH0_SSN_REALM } from '../../../src/core/auth/endpoints.ts';
import {
  KELVRA_USER_ID_JWT_KEY,
  SSN_VERIFICATION_USER_EMAIL_JWT_KEY,
} from '../../../src/core/session/claims.ts';
import type { Situation } from '../../customers/Customer.ts';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(() => sandbox.startAfresh());
afterAll(() => sandbox.close());

async function signInByCode(situation: Situation) {
  const { phone, code } = customerWho(situation);
  await sandbox.startCode(phone);
  return (await sandbox.grantByCode(phone, code)).body;
}

/**
 * The name is a plain string here, and the token can be left out for the commands that need no
 * sign-in.
 */
async function send(command_name: string, args: object, token?: string) {
  const { status, body } = await sandbox.post(
    '/zarrow/authentication/command',
    { command_name, ...args },
    { token },
  );
  return status === 200 ? body : { status, data: body };
}

const refresh = async ({ refresh_token }: { refresh_token: string }) =>
  (await sandbox.post('/auth/oauth/token', { grant_type: 'refresh_token', refresh_token })).body;

const userIdOf = ({ access_token }: { access_token: string }) =>
  decodeJwt(access_token)[KELVRA_USER_ID_JWT_KEY];

const signInByPasscode = async (username: string, password: string) =>
  (await sandbox.grantBySecret({ username, password })).body;

test('a new passcode is asked for from the next token on', async () => {
  const session = await signInByCode('must set a passcode');
  expect(session.scope).toBe('set_passcode');
  const reply = await send('SET_PASSCODE', { passcode: '7391' }, session.access_token);
  const { username } = reply.auth_properties;
  // The session that set the passcode hasn't given it yet, so its next token asks for just that.
  expect((await refresh(session)).scope).toBe('login_with_passcode');
  const signedIn = await signInByPasscode(username, '7391');
  expect(signedIn.scope).toBe('vantu');
  // An ordinary session holds neither of the two scopes that `SET_PASSCODE` accepts, so a passcode
  // can't be changed without giving the old one again.
  expect(await send('SET_PASSCODE', { passcode: '1111' }, signedIn.access_token)).toMatchObject({
    status: 403,
  });
});

test('the link by e-mail finishes the sign-in that asked for it, once and for a while', async () => {
  const session = await signInByCode('must open a magic link');
  const askForLink = async () => {
    await send(
      'START_MAGIC_LINK_STEP_UP',
      { command_name: 'START_MAGIC_LINK_STEP_UP' },
      session.access_token,
    );
    // The command's reply shows just a masked address, so the token has to come from the mailbox,
    // whose last letter is the one just sent.
    const [letter] = (await sandbox.get('/sandbox/mail')).body.slice(-1);
    return { token: new URL(letter.link).searchParams.get('token') };
  };
  // Opens the link in the first session unless another one is passed in.
  const open = (link: object, { access_token } = session) =>
    send('COMPLETE_MAGIC_LINK_STEP_UP', link, access_token);

  const link = await askForLink();
  // The same demo customer signs in a second time. That is another grant, and the link belongs to
  // the first one.
  const stranger = await signInByCode('must open a magic link');
  expect(isDeadLinkApiError(await open(link, stranger))).toBe(true);
  // The clock moves by exactly the life of a link, 900,000 ms, and the link is already dead at
  // that moment.
  await sandbox.post('/sandbox/clock', { advanceMs: 15 * 60 * 1000 });
  expect(isDeadLinkApiError(await open(link))).toBe(true);

  const fresh = await askForLink();
  expect(await open(fresh)).toEqual({});
  expect(isDeadLinkApiError(await open(fresh))).toBe(true);
  // The first refresh after the proof still asks for the link, and the second gives the full
  // scope.
  expect((await refresh(session)).scope).toBe('magic_link_step_up');
  expect((await refresh(session)).scope).toBe('vantu');
});

test('a forgotten passcode takes one proof after the other', async () => {
  const { access_token } = await signInByCode('everything');
  const first = await send('START_PASSCODE_RESET', {}, access_token);
  expect(first.status).toBe('LAST_FOUR_TIN');
  const answer = (decision_id: string, proof: object) =>
    send('SUBMIT_PASSCODE_RESET_STEP_UP', { decision_id, ...proof });

  const wrong = { type: 'LAST_FOUR_TIN', last4_tin: '0000' };
  // A wrong answer keeps the step open under the same decision id, hence the equality with
  // `first`.
  expect(await answer(first.decision_id, wrong)).toEqual(first);
  // The right digits lead to the next proof, which has a decision id of its own.
  const second = await answer(first.decision_id, { ...wrong, last4_tin: '4321' });
  expect(second.status).toBe('LAST_FOUR_CARD');
  const card = { type: 'LAST_FOUR_CARD', last4_card: '5309' };
  const last = await answer(second.decision_id, card);
  expect(last.status).toBe('SET_PASSCODE');

  const reply = await send('RESET_PASSCODE', { reset_token: last.reset_token, passcode: '7391' });
  expect((await signInByPasscode(reply.auth_properties.username, '7391')).scope).toBe('vantu');
});

test('a reset link alone sets no passcode, and three wrong answers end it', async () => {
  const { body } = await sandbox.post('/sandbox/passcode-reset-link', {
    phone: customerWho('checking only').phone,
  });
  const reset_token = new URL(body.link).searchParams.get('token');
  // The mailed token names the customer but proves nothing, so it can't set a passcode yet. This
  // refusal doesn't use it up, and it starts the reset below.
  const early = await send('RESET_PASSCODE', { reset_token, passcode: '7391' });
  expect(isDeadLinkApiError(early)).toBe(true);

  const { decision_id } = await send('START_PASSCODE_RESET', { reset_token });
  const wrong = { decision_id, type: 'LAST_FOUR_TIN', last4_tin: '0000' };
  // The three answers are sent at once, so their replies may come in any order, and the statuses
  // are sorted before comparing. Whichever is handled last takes the last try and is declined.
  const replies = [1, 2, 3].map(() => send('SUBMIT_PASSCODE_RESET_STEP_UP', wrong));
  const statuses = (await Promise.all(replies)).map(({ status }) => status);
  expect(statuses.sort()).toEqual(['DECLINED', 'LAST_FOUR_TIN', 'LAST_FOUR_TIN']);
});

test('whoever starts over to guess on finds the account blocked, also with the right digits', async () => {
  const { access_token } = await signInByCode('checking only');
  const start = () => send('START_PASSCODE_RESET', {}, access_token);
  const answer = ({ decision_id }: { decision_id: string }, last4_tin: string) =>
    send('SUBMIT_PASSCODE_RESET_STEP_UP', { decision_id, type: 'LAST_FOUR_TIN', last4_tin });
  // This reset is begun first and left alone, so it still has its three tries after the guessing.
  const kept = await start();
  // No single reset gets more than three guesses. What adds up over the four rounds is the
  // customer's own count of wrong secrets, which ends in a block.
  for (let resets = 0; resets < 4; resets += 1) {
    const begun = await start();
    for (const guess of ['0000', '0001', '0002']) await answer(begun, guess);
  }
  // The digits are right and the tries are untouched, so the block alone can be the reason for
  // this refusal.
  expect(await answer(kept, '4321')).toEqual({ status: 'DECLINED' });
  expect(await start()).toEqual({ status: 'DECLINED' });
  expect(await signInByCode('checking only')).toMatchObject({
    error_description: 'user is blocked',
  });
});

/**
 * The last four digits of this number, 4321, serve below as the password that gets the old account
 * back.
 */
const carlos = {
  application_id: 'application',
  first_name: 'Carlos',
  last_name: 'Reyes',
  dob: '1990-05-17',
  ssn: '123454321',
};

test('someone new who is known gets their account back, with the new phone number', async () => {
  const signUp = await signInByCode('new');
  const found = await send('CHECK_DUPE_ACCOUNT', carlos, signUp.access_token);
  expect(found).toEqual({ account_recovery_required: true, email: 'c•••@example.com' });

  const { access_token } = await send(
    'VERIFY_ACCOUNT_RECOVERY_OTP',
    { otp: '123456' },
    signUp.access_token,
  );
  // The token from the code carries the user name for this sign-in in one of its claims, and the
  // last four digits of the tax id are the password.
  const { body: account } = await sandbox.grantBySecret({
    realm: AUTH0_SSN_REALM,
    audience: 'account-recovery',
    username: String(decodeJwt(access_token)[SSN_VERIFICATION_USER_EMAIL_JWT_KEY]),
    password: '4321',
    token: access_token,
  });
  expect(userIdOf(account)).toBe('user-2125550101');

  // The sign-up's access token stands in for an ownership token: it shows that the caller also
  // holds the new number.
  const update = { ownership_token: signUp.access_token };
  expect(await send('UPDATE_PHONE_NUMBER', update, account.access_token)).toEqual({});
  // Signing in with the sign-up's number now leads to the old account, so the number has moved.
  expect(userIdOf(await signInByCode('new'))).toBe('user-2125550101');
});

test('two accounts become one, whose user shows in the token once they have', async () => {
  let session = await sandbox.signIn('everything');
  const token = session.access_token;
  expect(await send('CHECK_DUPE_ACCOUNT_V2', carlos, token)).toMatchObject({
    account_recovery_required: true,
  });
  await send('START_ACCOUNT_MERGE', { application_id: 'application' }, token);
  const answer = { application_id: 'application', otp: '123456' };
  expect(await send('VERIFY_ACCOUNT_MERGE', answer, token)).toEqual({});

  const userIds: unknown[] = [];
  // Joining the accounts holds the user id back for two tokens, so three refreshes are needed to
  // see it arrive.
  for (let refreshes = 0; refreshes < 3; refreshes++) {
    session = await refresh(session as { refresh_token: string });
    userIds.push(userIdOf(session));
  }
  expect(userIds).toEqual([undefined, undefined, 'user-2125550101']);
});

test('a user is made for someone new, unless their e-mail has one: that can be claimed', async () => {
  const user = { force_create_user: false, is_front_door_eligible: true };
  const newcomer = await signInByCode('new');
  await send('CREATE_USER', user, newcomer.access_token);
  const first = await refresh(newcomer);
  // For a newly made user one token comes without the id and the next one has it. The second
  // refresh must use the session that the first returned.
  expect([userIdOf(first), userIdOf(await refresh(first))]).toEqual([undefined, 'user-2125550100']);

  const { access_token } = await signInByCode('e-mail has an account');
  const refusal = await send('CREATE_USER', user, access_token);
  // The refusal itself tells which e-mail is taken, and the claim starts from that address.
  const { email } = refusal.data;
  expect(refusal.status).toBe(409);
  await send('START_EMAIL_OWNERSHIP', { email }, access_token);
  const proof = await send('VERIFY_EMAIL_OWNERSHIP', { email, otp: '123456' }, access_token);
  // The claim takes the proof of the e-mail and a new passcode together, and the sign-in below
  // shows that the passcode works.
  const claim = { email_ownership_token: proof.ownership_token, passcode: '7391' };
  const claimed = await send('CLAIM_UNAUTHENTICATED_USER', claim, access_token);
  expect((await signInByPasscode(claimed.passcode_user_email, '7391')).token_type).toBe('Bearer');
});
