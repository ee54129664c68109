import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { dangerouslyGetSessionFromStore } from './dangerouslyGetSessionFromStore';
import { sessionLogger as logger } from './sessionLogger';
import { getSessionVersion } from './sessionVersion';
import { readStoredSession } from './storedSession';
import type { Session } from './types';

let restoring: Promise<void> | undefined;

/** The held session, or after a restart the device's copy, which is held from then on. */
export async function readSession(): Promise<Session | undefined> {
  const held = dangerouslyGetSessionFromStore();
  if (held) {
    logger.debug('Session fetched from store');
    return held;
  }
  restoring ??= restore().finally(() => {
    restoring = undefined;
  });
  await restoring;
  return dangerouslyGetSessionFromStore();
}

async function restore() {
  const version = getSessionVersion();
  const stored = await readStoredSession();
  // A sign-in or sign-out since then counts, not what was stored before it.
  if (!stored || version !== getSessionVersion()) return;
  logger.debug('Session fetched from encrypted storage');
  vantuStore.store.dispatch(updateSession(stored));
}
