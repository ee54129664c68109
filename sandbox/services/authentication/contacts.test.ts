/*
 * These tests change a customer's e-mail over the sandbox's HTTP routes, the way the app does it:
 * a code is asked for, traded for an ownership token, and the token is handed to the update. One
 * sandbox serves the whole file, while `beforeEach` resets its state and signs in again, so
 * `token` belongs to the customer of the running test. Refusals go through the app's own error
 * predicates, which ties the shape of the sandbox's errors to what the app can recognise.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import {
  isAuthOTPInvalidCodeApiError,
  isAuthStepUpPasscodeApiError,
  isEnrollmentConstraintViolationError,
  isIdentityStepUpApiError,
  isRiskProfileManagementApiError,
} from '../../../src/core/api/apiErrorPredicates';
import type {
  ArgumentsOf,
  AuthenticationCommandName,
} from '../../../src/domain/authUser/endpoints';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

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

/** What the app would get: the reply's body, or the error of the request. */
async function send<Name extends AuthenticationCommandName>(name: Name, args: ArgumentsOf<Name>) {
  // `args` is spread after `command_name`, so a field of that name in `args` would win.
  const { status, body } = await sandbox.post(
    '/zarrow/authentication/command',
    { command_name: name, ...args },
    { token },
  );
  return status === 200 ? body : { status, data: body };
}

const user = async () =>
  (await sandbox.get('/zarrow/authentication/users/user-2125550101', { token })).body;

/**
 * Gives back a token that is still unspent, so a test can present it again after a refusal.
 */
async function prove(email: string): Promise<string> {
  await send('START_EMAIL_OWNERSHIP', { email });
  return (await send('VERIFY_EMAIL_OWNERSHIP', { email, otp: '123456' })).ownership_token;
}

test('a new e-mail takes its code and shows as verified after a while; the passcode stays', async () => {
  const email = 'new@example.com';
  await send('START_EMAIL_OWNERSHIP', { email });
  // A wrong code leaves the sent one usable: the same address still takes 123456 below.
  const wrong = await send('VERIFY_EMAIL_OWNERSHIP', { email, otp: '000000' });
  expect(isAuthOTPInvalidCodeApiError(wrong)).toBe(true);
  // The code is right here, but none was sent to this address. Codes are looked up by address, so
  // the refusal is the same as for a wrong one.
  const other = await send('VERIFY_EMAIL_OWNERSHIP', { email: 'x@example.com', otp: '123456' });
  expect(isAuthOTPInvalidCodeApiError(other)).toBe(true);
  const proof = await send('VERIFY_EMAIL_OWNERSHIP', { email, otp: '123456' });

  // The reply holds just `ownership_token`, so it serves as the arguments as it is. It proves an
  // e-mail, which the phone update refuses without spending it, and the next line can still use
  // it.
  expect(await send('UPDATE_PHONE_NUMBER', proof)).toMatchObject({ status: 400 });
  expect(await send('UPDATE_EMAIL', proof)).toEqual({});
  // The reads run one after the other because each one counts: two show the e-mail as unverified,
  // and the third shows it as verified.
  const shown = [await user(), await user(), await user()];
  expect(shown.map((record) => record.email)).toEqual([email, email, email]);
  expect(shown.map((record) => record.has_verified_email)).toEqual([false, false, true]);

  expect(await send('UPDATE_EMAIL', proof)).toMatchObject({ status: 400 });
  expect((await sandbox.signIn('checking only')).scope).toBe('vantu');
});

// Three of these addresses are refused for how they begin. Lena's matches no pattern, so her
// refusal comes from another customer who already holds the address.
test.each([
  ['denied@example.com', isRiskProfileManagementApiError],
  ['lena.fischer@example.com', isEnrollmentConstraintViolationError],
  ['passcode@example.com', isAuthStepUpPasscodeApiError],
  ['identity@example.com', isIdentityStepUpApiError],
])('the app recognises why %s is refused', async (email, recognises) => {
  const refusal = await send('UPDATE_EMAIL', { ownership_token: await prove(email) });
  expect(recognises(refusal)).toBe(true);
});

test.each([
  [true, 'COMPLETED'],
  [false, 'DECLINED'],
])('an update that asks for a verified identity: check passed %s', async (is_passed, decision) => {
  const ownership_token = await prove('identity@example.com');
  const { data } = await send('UPDATE_EMAIL', { ownership_token });
  const { decision_id } = data;
  const decide = async () =>
    (await sandbox.get(`/zarrow/risk/step-up-decision-state/${decision_id}`)).body
      .step_up_decision_state;
  const update = { ownership_token, stepup_decision_id: decision_id };

  const { body: inquiry } = await sandbox.post('/zarrow/risk/command', {
    command_name: 'START_IDENTITY_VERIFICATION',
    decision_id,
  });
  // Reading alone settles nothing: until the inquiry has been answered, even the third read is
  // pending.
  expect([await decide(), await decide(), await decide()]).toEqual(Array(3).fill('PENDING'));
  expect(isIdentityStepUpApiError(await send('UPDATE_EMAIL', update))).toBe(true);

  const check = `/identity-check/inquiries/${inquiry.persona_inquiry_id}/decision`;
  // A wrong session token must leave the inquiry undecided, or the real answer below would come
  // too late.
  expect((await sandbox.post(check, { session_token: 'guessed', is_passed })).status).toBe(404);
  await sandbox.post(check, { session_token: inquiry.persona_session_token, is_passed });
  expect([await decide(), await decide(), await decide()]).toEqual([
    'PENDING',
    'PENDING',
    decision,
  ]);
  // The same ownership token is sent for the third time. It still works after a passed check
  // because a refused update throws before spending it; after a failed check the app is asked for
  // a verified identity again.
  const reply = await send('UPDATE_EMAIL', update);
  expect(isIdentityStepUpApiError(reply)).toBe(!is_passed);
});

test('nobody reads the record of someone else', async () => {
  const { phone } = customerWho('everything');
  const path = `/zarrow/authentication/users/user-${phone}`;
  expect((await sandbox.get(path, { token })).status).toBe(403);
});
