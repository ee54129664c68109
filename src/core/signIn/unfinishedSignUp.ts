import { hasScope, SCOPES } from '@/core/session/claims';
import {
  clearSession,
  dangerouslyGetSessionFromStore,
  isFromBeforeReload,
  leaveSessionToOthers,
  readSession,
} from '@/core/session/heldSession';
import type { Session } from '@/core/session/types';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { isStartedByLink } from '@/platform/links/systemLinks';

/*
 * Whoever has proven a phone number, but isn't in the app yet, has a session for that visit alone: the next person at
 * the device proves a number of their own. Only a reload of the page goes on with the session, or the link by e-mail
 * that it waits for.
 */

/** Whether a reload has led from within a sign-up back to the welcome page, where the customer finds it again. */
let isInterrupted = false;

/** Who has an account, and has yet to prove more than their number, signs in anew. */
const SECOND_PROOFS = [
  SCOPES.LOGIN_WITH_PASSCODE,
  SCOPES.VERIFY_LAST_FOUR_SSN,
  SCOPES.MAGIC_LINK_STEP_UP,
];
const goesOn = (session: Session) =>
  isFromBeforeReload(session) &&
  !SECOND_PROOFS.some((scope) => hasScope(scope, session.token.scope));

/** For the start of the app, where nobody is signed in. */
export async function resumeSignUp(): Promise<void> {
  const session = await readSession();
  if (session && goesOn(session)) {
    vantuStore.store.dispatch(updateUserId(session.userId ?? null));
    isInterrupted = !isStartedByLink();
  } else leaveSessionToOthers();
}

/** For whoever begins at the welcome page, or comes by a link. */
export function beginAnew({ goesOnAfterReload = false } = {}): void {
  const isComingBack = isInterrupted && goesOnAfterReload;
  isInterrupted = false;
  if (!isComingBack && dangerouslyGetSessionFromStore()) void clearSession();
}
