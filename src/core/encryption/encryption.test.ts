import { decryptAES, encryptAES } from './aes';
import { EncryptionError } from './EncryptionError';
import { hashSHA256HexEncodingSynchronous } from './hashSHA256';

jest.mock('expo-crypto', () => ({ getRandomBytes: jest.requireActual('node:crypto').randomBytes }));

test('a text opens with its own key only, and never looks the same twice', () => {
  const first = encryptAES('zażółć', 'key');
  const second = encryptAES('zażółć', 'key');
  if (!first || !second) throw new Error('not encrypted');
  expect(decryptAES(first, 'key')).toBe('zażółć');
  expect(second.cipher).not.toBe(first.cipher);
  expect(() => decryptAES(first, 'other key')).toThrow(EncryptionError);
});

test('a digest is the standard one', () => {
  expect(hashSHA256HexEncodingSynchronous('abc')).toBe(
    'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad',
  );
});
