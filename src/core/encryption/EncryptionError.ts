/** A text couldn't be decrypted, or there is no key for it. */
export class EncryptionError extends Error {
  override readonly name = 'EncryptionError';
}
