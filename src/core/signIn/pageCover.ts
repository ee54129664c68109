import { dangerouslyGetSessionFromStore } from '@/core/session/heldSession';
import { vantuStore } from '@/core/store/vantuStore';
import { isAwayTooLong, readLastUse, rememberUse } from './lastUse';
import { leaveEndedSession } from './leaveSession';
import { pageCovered } from './signInStatusSlice';

/**
 * For a browser's open page. After a long absence the passcode is asked for over it, and it stays as it is; until then
 * it counts as used, unless it only lies open. The device's record decides, as the customer may have been in another tab
 * all the time. A partner's page has none.
 */
export async function guardPage({ isInUse = true } = {}): Promise<void> {
  const lastUse = await readLastUse();
  if (lastUse === undefined) return;
  const isExpired = isAwayTooLong(lastUse);
  const hasPasscode = dangerouslyGetSessionFromStore()?.passcodeUserEmail !== undefined;
  if (isExpired && !hasPasscode) return leaveEndedSession();
  vantuStore.store.dispatch(pageCovered(isExpired));
  if (!isExpired && isInUse) await rememberUse();
}

export async function uncoverPage(): Promise<void> {
  await rememberUse();
  vantuStore.store.dispatch(pageCovered(false));
}
