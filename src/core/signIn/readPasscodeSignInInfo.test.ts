import { decryptAES } from '@/core/encryption/aes';
import { clearKeychain } from '@/core/keychain/keychainItems';
import {
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY,
} from '@/core/keychain/keychainServices';
import {
  KELVRA_USER_ID_JWT_KEY,
  PASSCODE_LOGIN_ENCRYPTION_JWT_KEY,
  PASSCODE_USER_EMAIL_JWT_KEY,
} from '@/core/session/claims';
import { setSession } from '@/core/session/setSession';
import { fakeToken } from '@/core/session/testing/fakeToken';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { getSecureItem, setSecureItem } from '@/platform/secureStorage/secureStorage';
import {
  getPasscodeSignInAsyncStorageObject,
  getPasscodeSignInKeychainObject,
} from './readPasscodeSignInInfo';
import { keepSignInDetails } from './signInDetails';

const mockLegacy = new Map<string, string>();
jest.mock('@/platform/keychain/legacyKeychain', () => ({
  hasLegacyPassword: async (service: string) => mockLegacy.has(service),
  getLegacyPassword: async (service: string) => mockLegacy.get(service),
  resetLegacyPassword: async (service: string) => void mockLegacy.delete(service),
}));
jest.mock('@/platform/secureStorage/secureStorage');
jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('node:crypto').randomBytes }));

const SERVICE = VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE;
const RECORD = {
  passcode_login_email: 'anna@tamlo.example',
  encrypted_refresh_token: 'ab',
  encryption_iv: 'cd',
};
const notFound = { type: 'PASSWORD_NOT_FOUND_FAILURE' };

beforeEach(async () => {
  vantuStore.setStore(createStore());
  mockLegacy.clear();
  await clearKeychain(SERVICE);
});

test('the record a session leaves opens with the key of the next sign-in', async () => {
  const claims = {
    [KELVRA_USER_ID_JWT_KEY]: 'anna',
    [PASSCODE_LOGIN_ENCRYPTION_JWT_KEY]: 'key-of-anna',
    [PASSCODE_USER_EMAIL_JWT_KEY]: 'anna@tamlo.example',
  };
  await setSession(fakeToken(claims), 'refresh-token');
  const record = await getPasscodeSignInKeychainObject();
  expect(record.passcode_login_email).toBe('anna@tamlo.example');
  const encrypted = { cipher: record.encrypted_refresh_token, iv: record.encryption_iv };
  expect(decryptAES(encrypted, 'key-of-anna')).toBe('refresh-token');
});

test('an older install’s record moves over, and once cleared it does not come back', async () => {
  await expect(getPasscodeSignInKeychainObject()).rejects.toMatchObject(notFound);
  mockLegacy.set(VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_LEGACY, JSON.stringify(RECORD));
  expect(await getPasscodeSignInKeychainObject()).toEqual(RECORD);
  expect(await getSecureItem(SERVICE)).toBe(JSON.stringify(RECORD));
  await clearKeychain(SERVICE);
  await expect(getPasscodeSignInKeychainObject()).rejects.toMatchObject(notFound);
});

test.each(['{"passcode_login_email":"a","encrypted_refresh_token":"b"}', 'not JSON'])(
  'a record that can’t be used is a failure, not a missing one: %s',
  async (text) => {
    await setSecureItem(SERVICE, text);
    await expect(getPasscodeSignInKeychainObject()).rejects.toMatchObject({
      type: 'GET_PASSWORD_FAILURE',
    });
  },
);

test('the next customer is not greeted by the name of the last one', async () => {
  await keepSignInDetails('anna', { firstName: 'Anna', email: 'a@b.co', phoneNumber: '+1555' });
  await keepSignInDetails('anna', { firstName: 'Anna', email: 'a@b.co', phoneNumber: '' });
  expect(await getPasscodeSignInAsyncStorageObject()).toEqual({
    first_name: 'Anna',
    email: 'a@b.co',
    phone_number: '+1555',
  });
  await keepSignInDetails('ben', { email: 'ben@b.co' });
  expect(await getPasscodeSignInAsyncStorageObject()).toEqual({ email: 'ben@b.co' });
});
