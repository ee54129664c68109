import { createUuid } from '@/platform/createUuid';

const STORAGE_KEY = 'device-id';

let deviceId: string | undefined;

/** A browser has no id of its own, so it is given one. Where storage is blocked it lasts as long as the page. */
export async function getDeviceId(): Promise<string> {
  deviceId ??= readOrCreate();
  return deviceId;
}

function readOrCreate(): string {
  const fresh = createUuid();
  try {
    const kept = window.localStorage.getItem(STORAGE_KEY);
    if (kept) return kept;
    window.localStorage.setItem(STORAGE_KEY, fresh);
  } catch {}
  return fresh;
}
