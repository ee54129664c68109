import { createStore, del, get, set, update } from 'idb-keyval';
import { isIframe } from '../os';
import type { SecureItemOptions } from './SecureItemOptions';

type EncryptedText = { iv: Uint8Array<ArrayBuffer>; cipher: ArrayBuffer };
type Item = EncryptedText & {
  /** The text itself, where the other is what's given once the browser isn't in use any more. */
  whileInUse?: EncryptedText;
};

const database = createStore('secure-storage', 'items');

/** In a partner's page the next customer may use the same browser, so there the texts go with the page. */
let inMemory = isIframe() ? new Map<string, [string, SecureItemOptions?]>() : undefined;

/** Whether this page leaves nothing on the device, and nothing there is its own. */
export const areSecureItemsInMemory = (): boolean => inMemory !== undefined;

/** The same where a partner's page gives the app the whole window. */
export function keepSecureItemsInMemory(): void {
  inMemory ??= new Map();
}

/** Once the partner's customer has left, the browser keeps what comes next. */
export function keepSecureItemsOnDevice(): void {
  if (!isIframe()) inMemory = undefined;
}

/** Whoever went on from the partner into their own app comes back to it, as anybody else does. */
export async function moveSecureItemsToDevice(): Promise<void> {
  if (!inMemory || isIframe()) return;
  const texts = inMemory;
  inMemory = undefined;
  try {
    await Promise.all(
      [...texts].map(([name, [text, { unused } = {}]]) =>
        // The key that the browser has may be that of whoever was here before.
        setSecureItem(name, text, { unused: unused && { ...unused, keepsKey: false } }),
      ),
    );
  } catch (error) {
    // Where the browser keeps nothing, they serve until the page closes.
    inMemory = texts;
    throw error;
  }
}

/**
 * A browser has no keychain. The texts lie encrypted in its database, under a key that scripts can
 * use but never read out; there is nobody to ask for a fingerprint.
 */
export async function getSecureItem(
  name: string,
  _options?: Pick<SecureItemOptions, 'authenticationPrompt'>,
): Promise<string | null> {
  if (inMemory) return inMemory.get(name)?.[0] ?? null;
  if (localStorage.getItem(mark(name)) === DELETED) {
    await deleteSecureItem(name);
    return null;
  }
  const item = await get<Item>(itemName(name), database);
  if (!item) return null;
  const keyInUse = item.whileInUse && readKeyInUse();
  if (item.whileInUse && keyInUse) {
    // The key may be one that somebody has made up.
    const text = await decrypt(item.whileInUse, await importKey(keyInUse)).catch(() => undefined);
    if (text !== undefined) return text;
  }
  return decrypt(item, await getKey());
}

export async function setSecureItem(
  name: string,
  value: string,
  options?: SecureItemOptions,
): Promise<void> {
  if (inMemory) return void inMemory.set(name, [value, options]);
  const { unused } = options ?? {};
  const item: Item = await encrypt(unused?.text ?? value, await getKey());
  if (unused) {
    const keyInUse = (unused.keepsKey && readKeyInUse()) || makeKeyInUse();
    keepKeyInUse(keyInUse);
    item.whileInUse = await encrypt(value, await importKey(keyInUse));
  }
  await set(itemName(name), item, database);
  // Other tabs hear of each change to the mark.
  localStorage.setItem(mark(name), 'written');
  localStorage.removeItem(mark(name));
}

export async function deleteSecureItem(name: string): Promise<void> {
  if (inMemory) return void inMemory.delete(name);
  markSecureItemAsDeleted(name);
  await del(itemName(name), database);
  localStorage.removeItem(mark(name));
}

/** A page that closes doesn't get to its database any more; the mark says at once what is gone. */
export function markSecureItemAsDeleted(name: string): void {
  if (inMemory) return;
  try {
    localStorage.setItem(mark(name), DELETED);
  } catch {
    // Where the browser keeps nothing, nothing was kept.
  }
}

/** A browser's database may not answer, and nobody shall be left with an empty page. Slow phones take three seconds. */
const LONGEST_CHECK_MS = 5000;
/** Where the customer has left, the page for whoever comes next takes some frames. */
const DRAWN_ANEW_MS = 300;

/**
 * Tells when another tab has changed the item, or may have while the browser had put this one aside. Such a page is seen
 * again once the listener is done and has changed what it shows: whom it shows may have signed out since.
 */
export function onSecureItemChange(name: string, listener: () => Promise<unknown>): void {
  window.addEventListener('storage', ({ key }) => key === mark(name) && listener());
  const { style } = document.documentElement;
  let showing: ReturnType<typeof setTimeout>;
  const showIn = (ms: number) => {
    clearTimeout(showing);
    showing = setTimeout(() => {
      style.opacity = '';
    }, ms);
  };
  // The page is drawn before it hears that it is back.
  window.addEventListener('pagehide', ({ persisted }) => {
    if (!persisted) return;
    clearTimeout(showing);
    style.opacity = '0';
  });
  window.addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    showIn(LONGEST_CHECK_MS);
    void listener().finally(() => showIn(DRAWN_ANEW_MS));
  });
}

const DELETED = 'true';

const mark = (name: string) => `deleted:${name}`;

const itemName = (name: string) => `item:${name}`;

async function encrypt(text: string, key: CryptoKey): Promise<EncryptedText> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const bytes = new TextEncoder().encode(text);
  return { iv, cipher: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, bytes) };
}

async function decrypt({ iv, cipher }: EncryptedText, key: CryptoKey): Promise<string> {
  return new TextDecoder().decode(
    await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, key, cipher),
  );
}

/*
 * In a closed browser nothing runs that could remove what opens an account. But it forgets a cookie by itself, so the key
 * to that lies in one, which ends soon after the last use.
 */
const isEncryptedHost = location.protocol === 'https:';
/** With this prefix, no other path or host can put another in front of it. */
const COOKIE = isEncryptedHost ? '__Host-in-use' : 'in-use';
/** A little longer than customers may be away. */
const KEPT_FOR_S = 16 * 60;

const readKeyInUse = (): string | undefined =>
  document.cookie
    .split('; ')
    .find((cookie) => cookie.startsWith(`${COOKIE}=`))
    ?.slice(COOKIE.length + 1);

const makeKeyInUse = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(32)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');

function keepKeyInUse(key: string, until = 0) {
  const ahead = Math.max(0, Math.round((until - Date.now()) / 1000));
  const attributes = `max-age=${KEPT_FOR_S + ahead}; path=/; samesite=strict`;
  // biome-ignore lint/suspicious/noDocumentCookie: Safari and Firefox have had no other way for long.
  document.cookie = `${COOKIE}=${key}; ${attributes}${isEncryptedHost ? '; secure' : ''}`;
}

const importKey = (hex: string) =>
  crypto.subtle.importKey(
    'raw',
    Uint8Array.from(hex.match(/../g) ?? [], (byte) => Number.parseInt(byte, 16)),
    'AES-GCM',
    false,
    ['encrypt', 'decrypt'],
  );

/** What may only be read while the browser is in use stays open for a while from now, or from when its use ends. */
export function noteBrowserUse(until?: number): void {
  const key = inMemory ? undefined : readKeyInUse();
  if (key) keepKeyInUse(key, until);
}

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
