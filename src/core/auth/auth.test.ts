import {
  Auth0BlockedAccountError,
  Auth0ClientError,
  Auth0MaxAttemptsError,
  Auth0WrongEmailOrPasswordError,
  Auth0WrongPhoneNumberOrCodeError,
} from './authErrors';
import { loginPasswordless, loginWithPasscode, startPhonePasswordless } from './signInRequests';

jest.mock('@/platform/device/getDeviceCarrier', () => ({
  getDeviceCarrier: async () => 'Carrier',
}));

const TOKEN = { access_token: 'a', expires_in: 60, token_type: 'Bearer', scope: 'vantu' };
const request = jest.spyOn(globalThis, 'fetch');
const answer = (body: unknown, status = 200) =>
  request.mockResolvedValue({ ok: status < 300, status, json: async () => body } as Response);
const sentForm = () => new URLSearchParams(String(request.mock.lastCall?.[1]?.body));

const byCode = { username: '+15550100', otp: '123456', realm: 'sms' } as const;
const byPasscode = { username: 'a@b.co', passcode: '1234' };

test('optional fields are sent only when given; the access token always', async () => {
  answer(TOKEN);
  await loginPasswordless(byCode);
  expect([...sentForm().keys()].slice(-2)).toEqual(['device_carrier', 'device_timezone']);
  await loginPasswordless({ ...byCode, deviceFingerprint: 'fp', partner: 'shop' });
  expect([...sentForm().keys()].slice(-2)).toEqual(['device_session_id', 'partner']);
  await loginWithPasscode(byPasscode);
  expect(sentForm().get('token')).toBe('');
  expect(sentForm().get('realm')).toBe('user-passcode-authentication');
});

test.each([
  [{ elevated: true }, 'https://elevated.vantu.example'],
  [{ elevated: true, audience: 'https://own.example' }, 'https://own.example'],
  [{}, 'https://api.vantu.example'],
])('a passcode sign-in with %j asks for %s', async (options, audience) => {
  answer(TOKEN);
  await loginWithPasscode({ ...byPasscode, ...options });
  expect(sentForm().get('audience')).toBe(audience);
});

test.each([
  ['code', 'invalid_grant', Auth0WrongPhoneNumberOrCodeError],
  ['code', 'too_many_attempts', Auth0MaxAttemptsError],
  ['passcode', 'invalid_grant', Auth0WrongEmailOrPasswordError],
  ['passcode', 'unauthorized', Auth0BlockedAccountError, 'user is blocked'],
  ['passcode', 'invalid_grant', Auth0BlockedAccountError, 'user is blocked'],
  ['passcode', 'invalid_request', Auth0ClientError],
])('a %s refused with %s', async (kind, error, expected, error_description = 'No.') => {
  answer({ error, error_description }, 403);
  const login = kind === 'code' ? loginPasswordless(byCode) : loginWithPasscode(byPasscode);
  await expect(login).rejects.toBeInstanceOf(expected);
});

test('a failed request is a failure whatever its body says', async () => {
  answer(TOKEN, 500);
  await expect(loginWithPasscode(byPasscode)).rejects.toBeInstanceOf(Auth0ClientError);
  answer({}, 502);
  await expect(startPhonePasswordless('+15550100')).rejects.toBeInstanceOf(Auth0ClientError);
});
