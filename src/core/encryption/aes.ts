import { gcm } from '@noble/ciphers/aes';
import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils';
import { getRandomBytes } from 'expo-crypto';
import { baseLogger } from '@/core/logger/baseLogger';
import { EncryptionError } from './EncryptionError';

const logger = baseLogger.extend('Encryption');
const IV_BYTES = 12;

/** AES-256-GCM; the key text may have any length. Cipher and iv are hexadecimal texts. */
const cipherFor = (key: string, iv: Uint8Array) => gcm(sha256(utf8ToBytes(key)), iv);

export function encryptAES(text: string, key: string): { cipher: string; iv: string } | undefined {
  try {
    const iv = getRandomBytes(IV_BYTES);
    return {
      cipher: bytesToHex(cipherFor(key, iv).encrypt(utf8ToBytes(text))),
      iv: bytesToHex(iv),
    };
  } catch {
    logger.error('Unable to encrypt');
    return undefined;
  }
}

/** Throws when the key isn't the one that the text was encrypted with. */
export function decryptAES({ cipher, iv }: { cipher: string; iv: string }, key: string): string {
  try {
    return new TextDecoder().decode(cipherFor(key, hexToBytes(iv)).decrypt(hexToBytes(cipher)));
  } catch {
    throw new EncryptionError('Unable to decrypt');
  }
}
