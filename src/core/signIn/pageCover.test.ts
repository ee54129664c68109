import AsyncStorage from '@react-native-async-storage/async-storage';
import { KELVRA_USER_ID_JWT_KEY, PASSCODE_USER_EMAIL_JWT_KEY } from '@/core/session/claims';
import { setSession } from '@/core/session/setSession';
import { fakeToken } from '@/core/session/testing/fakeToken';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { readLastUse, rememberUse } from './lastUse';
import { guardPage } from './pageCover';
import { openApp } from './signIn';
import { selectIsPageCovered, selectSignInStatus } from './signInStatusSlice';

jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('@/platform/keychain/legacyKeychain');
jest.mock('expo-crypto', () => {
  const { randomBytes, randomUUID } = jest.requireActual('node:crypto');
  return { getRandomBytes: randomBytes, randomUUID };
});

const MINUTE = 60_000;
const ANNA = { [KELVRA_USER_ID_JWT_KEY]: 'anna' };
const WITH_PASSCODE = { ...ANNA, [PASSCODE_USER_EMAIL_JWT_KEY]: 'anna@tamlo.example' };

let now = Date.now();
beforeEach(() => jest.spyOn(Date, 'now').mockImplementation(() => now));

const situation = () => {
  const state = vantuStore.store.getState();
  return [selectSignInStatus(state), selectIsPageCovered(state)];
};

test.each<[string, Record<string, string>, number, (string | boolean)[]]>([
  ['stays open for a quarter of an hour', WITH_PASSCODE, 15 * MINUTE, ['signedIn', false]],
  ['asks for the passcode after it', WITH_PASSCODE, 15 * MINUTE + 1, ['signedIn', true]],
  [
    'asks for it also after the clock was set back',
    WITH_PASSCODE,
    -16 * MINUTE,
    ['signedIn', true],
  ],
  ['signs out who has none', ANNA, 15 * MINUTE + 1, ['signedOut', false]],
])('a page %s', async (_, claims, awayMs, expected) => {
  vantuStore.setStore(createStore());
  openApp(await setSession(fakeToken(claims), 'refresh-token'));
  await rememberUse();
  const usedAt = now;
  now += awayMs;
  await guardPage();
  expect(situation()).toEqual(expected);
  // Or a reload would open it.
  if (expected[1]) expect(await readLastUse()).toBe(usedAt);
  await guardPage();
  expect(situation()).toEqual(expected);
});

test('another tab in which the customer has shown who they are opens this one, too', async () => {
  vantuStore.setStore(createStore());
  openApp(await setSession(fakeToken(WITH_PASSCODE), 'refresh-token'));
  await rememberUse();
  now += 16 * MINUTE;
  await guardPage();
  await rememberUse();
  await guardPage();
  expect(situation()).toEqual(['signedIn', false]);
});

test.each([
  ['nobody uses', () => guardPage({ isInUse: false })],
  ['whose record the device has lost', () => AsyncStorage.clear()],
])('a page that %s asks after a quarter of an hour, too', async (_, happen) => {
  vantuStore.setStore(createStore());
  openApp(await setSession(fakeToken(WITH_PASSCODE), 'refresh-token'));
  await rememberUse();
  now += 10 * MINUTE;
  await happen();
  now += 6 * MINUTE;
  await guardPage();
  expect(situation()).toEqual(['signedIn', true]);
});
