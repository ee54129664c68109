import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { runInThisContext } from 'node:vm';

// The app learns the stand-in's address from its launch arguments, and reads them when it loads.
const mockLaunchArguments: { wiremockPort?: string } = {};
jest.mock('@/platform/readLaunchArguments', () => ({
  readLaunchArguments: () => mockLaunchArguments,
}));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('@/platform/device/getDeviceCarrier', () => ({ getDeviceCarrier: async () => '' }));
jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('node:crypto').randomBytes }));

const PHONE = '+12125550102';
const CODE = '123456';
const PASSCODE = '4826';

let standIn: ChildProcess;

beforeAll(async () => {
  // The phone's fetch has no phone under it here; Node's own takes its place.
  globalThis.fetch = runInThisContext('fetch');
  standIn = spawn('node', ['sandbox/main.ts', '--port', '0'], { stdio: 'pipe' });
  const [greeting] = standIn.stdout ? await once(standIn.stdout, 'data') : [];
  mockLaunchArguments.wiremockPort = /localhost:(\d+)/.exec(String(greeting))?.[1];
});

afterAll(async () => {
  standIn.kill();
  await once(standIn, 'exit');
});

async function loadApp() {
  const { createStore } = await import('@/core/store/createStore');
  const { vantuStore } = await import('@/core/store/vantuStore');
  vantuStore.setStore(createStore());
  return {
    ...(await import('@/core/auth/authErrors')),
    ...(await import('@/core/auth/signInRequests')),
    ...(await import('@/core/encryption/aes')),
    ...(await import('@/core/signIn/readPasscodeSignInInfo')),
    ...(await import('./heldSession')),
    ...(await import('./getSession')),
    ...(await import('./loginWithPasscodeAndSetSession')),
    ...(await import('./setSession')),
  };
}

test('a customer signs in by code and passcode, stays, leaves, and comes back by passcode alone', async () => {
  const app = await loadApp();

  await app.startPhonePasswordless(PHONE);
  const byCode = { username: PHONE, otp: CODE, realm: 'sms' } as const;
  await expect(app.loginPasswordless({ ...byCode, otp: '000000' })).rejects.toBeInstanceOf(
    app.Auth0WrongPhoneNumberOrCodeError,
  );
  const token = await app.loginPasswordless(byCode);
  expect(await app.setSession(token, token.refreshToken)).toMatchObject({
    token: { scope: 'login_with_passcode' },
  });

  await expect(app.loginWithPasscodeAndSetSession({ passcode: '0000' })).rejects.toBeInstanceOf(
    app.Auth0WrongEmailOrPasswordError,
  );
  const session = await app.loginWithPasscodeAndSetSession({ passcode: PASSCODE });
  expect(session).toMatchObject({ token: { scope: 'vantu' }, userId: expect.any(String) });

  // The stand-in takes each refresh token once.
  const refreshed = await app.refreshSession(session);
  expect(refreshed?.token.accessToken).not.toBe(session.token.accessToken);
  expect(await app.refreshSession(session)).toMatchObject({ userId: session.userId });

  await app.clearSession();
  expect(await app.getSession()).toBeUndefined();

  const record = await app.getPasscodeSignInKeychainObject();
  const keyToken = await app.loginWithPasscode({
    username: record.passcode_login_email,
    passcode: PASSCODE,
  });
  const { buildSession } = await import('./buildSession');
  const { passcodeLoginEncryptionKey = '' } = buildSession(keyToken, undefined);
  const refreshToken = app.decryptAES(
    { cipher: record.encrypted_refresh_token, iv: record.encryption_iv },
    passcodeLoginEncryptionKey,
  );
  expect(await app.refreshSessionViaToken(refreshToken)).toMatchObject({ userId: session.userId });
  expect(await app.getSession()).toMatchObject({ userId: session.userId });
});
