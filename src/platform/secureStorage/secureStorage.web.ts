import { createStore, del, get, set, update } from 'idb-keyval';
import type { SecureItemOptions } from './SecureItemOptions';

type EncryptedText = { iv: Uint8Array<ArrayBuffer>; cipher: ArrayBuffer };

const database = createStore('secure-storage', 'items');

/**
 * A browser has no keychain. The texts lie encrypted in its database, under a key that scripts can
 * use but never read out; there is nobody to ask for a fingerprint.
 */
export async function getSecureItem(
  name: string,
  _options?: Pick<SecureItemOptions, 'authenticationPrompt'>,
): Promise<string | null> {
  if (localStorage.getItem(deletedMark(name))) {
    await deleteSecureItem(name);
    return null;
  }
  const encrypted = await get<EncryptedText>(itemName(name), database);
  if (!encrypted) return null;
  const { iv, cipher } = encrypted;
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await getKey(), cipher);
  return new TextDecoder().decode(text);
}

export async function setSecureItem(
  name: string,
  value: string,
  _options?: SecureItemOptions,
): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  const cipher = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await getKey(), text);
  await set(itemName(name), { iv, cipher }, database);
  localStorage.removeItem(deletedMark(name));
}

export async function deleteSecureItem(name: string): Promise<void> {
  markSecureItemAsDeleted(name);
  await del(itemName(name), database);
  localStorage.removeItem(deletedMark(name));
}

/** A page that closes doesn't get to its database any more; the mark says at once what is gone. */
export function markSecureItemAsDeleted(name: string): void {
  try {
    localStorage.setItem(deletedMark(name), 'true');
  } catch {
    // Where another site's frame may keep nothing, nothing was kept.
  }
}

const deletedMark = (name: string) => `deleted:${name}`;

const itemName = (name: string) => `item:${name}`;

const KEY_NAME = 'key';

async function getKey(): Promise<CryptoKey> {
  const held = await get<CryptoKey>(KEY_NAME, database);
  if (held) return held;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have made one in the meantime; the first stays.
  let kept = fresh;
  await update<CryptoKey>(KEY_NAME, (other) => (kept = other ?? fresh), database);
  return kept;
}
