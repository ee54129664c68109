import { sha256 } from '@noble/hashes/sha2';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils';

/** The digest as hexadecimal text. */
export function hashSHA256HexEncodingSynchronous(text: string): string | undefined {
  try {
    return bytesToHex(sha256(utf8ToBytes(text)));
  } catch {
    return undefined;
  }
}

export const hashSHA256HexEncoding = async (text: string): Promise<string> =>
  bytesToHex(sha256(utf8ToBytes(text)));
