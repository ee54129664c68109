import { hasScope, SCOPES } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { dangerouslyGetSessionFromStore } from '@/core/session/heldSession';
import type { Session } from '@/core/session/types';
import { vantuStore } from '@/core/store/vantuStore';
import { isUnlockExpired } from '@/platform/keychain/isUnlockExpired';
import { getNetworkState } from '@/platform/network/networkState';
import { readLastUse } from './lastUse';
import { giveUpSession } from './requirePasscode';
import { openApp } from './signIn';
import { signInLogger as logger } from './signInLogger';
import { signInStatusChanged } from './signInStatusSlice';

/** Finds out, when the app starts, who was signed in and whether they still are. */
export async function restoreSignIn(): Promise<void> {
  const { dispatch } = vantuStore.store;
  try {
    const [session, lastUse] = await Promise.all([getUsableSession(), readLastUse()]);
    if (lastUse === undefined) dispatch(signInStatusChanged('signedOut'));
    else if (!session) await giveUpSession();
    // A fresh start has no keychain stamp to judge by, so the device's own record decides.
    else if (isUnlockExpired(Date.now(), lastUse)) dispatch(signInStatusChanged('locked'));
    else openApp(session);
  } catch (error) {
    logger.error('Unable to find out who was signed in', { error });
    dispatch(signInStatusChanged('signedOut'));
  }
}

/** The session, if it opens the whole account. */
export async function getUsableSession(): Promise<Session | undefined> {
  const session = await getLastingSession();
  const opensAccount = session?.userId && hasScope(SCOPES.ACCOUNT_READY, session.token.scope);
  return opensAccount ? session : undefined;
}

/** Without a network a session that can't be refreshed now isn't lost. */
export async function getLastingSession(): Promise<Session | undefined> {
  const session = await getSession();
  if (session) return session;
  const { isInternetReachable } = await getNetworkState();
  return isInternetReachable === false ? dangerouslyGetSessionFromStore() : undefined;
}
