import { closeSession, dangerouslyGetSessionFromStore } from '@/core/session/heldSession';
import { vantuStore } from '@/core/store/vantuStore';
import { isAwayTooLong, readLastUse, rememberUse } from './lastUse';
import { leaveEndedSession } from './leaveSession';
import { readPasscodeSignInInfo } from './readPasscodeSignInInfo';
import { guardVisit, selectIsVisit } from './unfinishedSignUp';

/**
 * For a browser's open page. After a long absence the passcode is asked for over it, and it stays as it is, without a
 * session; until then it counts as used, unless it only lies open. The device's record decides, as the customer may have
 * been in another tab all the time. The page of who isn't in the app yet begins anew.
 */
export async function guardPage({ isInUse = true } = {}): Promise<void> {
  if (selectIsVisit(vantuStore.store.getState())) return guardVisit({ isInUse });
  const lastUse = await readLastUse();
  const session = dangerouslyGetSessionFromStore();
  if (lastUse === undefined || !session) return;
  if (!isAwayTooLong(lastUse)) {
    if (isInUse) await rememberUse();
    return;
  }
  if (session.passcodeUserEmail !== undefined) {
    await closeSession();
    if (await readPasscodeSignInInfo()) return;
  }
  // No passcode would bring them back.
  await leaveEndedSession();
}
