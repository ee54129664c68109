import { selectPartner, selectPartnerChannel } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow, isPosLoanFlowV2 } from '@/core/products/partner';
import { hasScope, opensAccount, SCOPES } from '@/core/session/claims';
import {
  clearSession,
  dangerouslyGetSessionFromStore,
  isFromBeforeReload,
  leaveSessionToOthers,
  readSession,
} from '@/core/session/heldSession';
import type { Session } from '@/core/session/types';
import { keepInTab } from '@/core/storage/keepInTab';
import type { RootState } from '@/core/store/rootReducer';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectSessionExists } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { THIRTY_MIN_IN_MS } from '@/core/time/timeConstants';
import { isStartedByLink } from '@/platform/links/systemLinks';
import { isIframe } from '@/platform/os';
import { restartPage } from '@/platform/restartWhenShownAgain';
import { noteBrowserUse } from '@/platform/secureStorage/secureStorage';
import { isAwayTooLong, readLastUse } from './lastUse';
import { explainEndedSession } from './leaveSession';
import { selectSignInStatus } from './signInStatusSlice';

/*
 * Whoever has proven a phone number, but isn't in the app yet, has a session for that visit alone: the next person at
 * the device proves a number of their own. Only a reload of the page goes on with the session, or the link by e-mail
 * that it waits for.
 */

/** Whether a reload has led from within a sign-up back to the welcome page, where the customer finds it again. */
let isInterrupted = false;

/** Who has an account, and has yet to prove more than their number or to choose a passcode, signs in anew. */
const SECOND_PROOFS = [
  SCOPES.LOGIN_WITH_PASSCODE,
  SCOPES.VERIFY_LAST_FOUR_SSN,
  SCOPES.MAGIC_LINK_STEP_UP,
  SCOPES.SET_PASSCODE,
];
const goesOn = ({ token }: Session) =>
  hasScope(SCOPES.ONBOARDING, token.scope) ||
  !SECOND_PROOFS.some((scope) => hasScope(scope, token.scope));

/** For the start of the app, where nobody is signed in. */
export async function resumeSignUp(): Promise<void> {
  const session = await readSession();
  const isBack = session && isFromBeforeReload(session);
  if (wasEnded) vantuStore.store.dispatch(showErrorModal(explainEndedSession()));
  if (isBack && isVisitOver()) await clearSession();
  else if (isBack && goesOn(session)) {
    vantuStore.store.dispatch(updateUserId(session.userId ?? null));
    isInterrupted = !isStartedByLink();
  } else leaveSessionToOthers();
}

/** When they last used this page, also before it was loaded anew. */
const lastUseInTab = keepInTab('sign-up-last-use');
let lastUse = Number(lastUseInTab.read());

/** Whether the page before this one ended by itself, which whoever comes back is told. */
const endInTab = keepInTab('sign-up-ended');
const wasEnded = endInTab.read() !== undefined;
endInTab.forget();

export function rememberVisit() {
  lastUse = Date.now();
  lastUseInTab.keep(`${lastUse}`);
  noteBrowserUse(staysUntil);
}

/** Until when the page counts as used although nobody touches it. */
let staysUntil = 0;

const isVisitOver = () => isAwayTooLong(Math.max(lastUse, Math.min(Date.now(), staysUntil)));

/**
 * For what the customer does or awaits without touching the page. It counts as use for half an hour, also on a phone,
 * where a page rests behind other apps. Gives what its end does.
 */
export function stay(): () => void {
  // A page that has slept may hear of something before it is guarded.
  const until = isVisitOver() ? 0 : Date.now() + THIRTY_MIN_IN_MS;
  staysUntil = until;
  // A phone may put the page to rest meanwhile.
  if (until > 0) noteBrowserUse(until);
  return () => {
    const isOver = isVisitOver();
    if (staysUntil === until) staysUntil = 0;
    if (!isOver) rememberVisit();
  };
}

/** An identity check lies in another firm's page, whose use doesn't show here. */
export const stayDuring = <Result>(check: Promise<Result>): Promise<Result> =>
  check.finally(stay());

/** A partner's frame keeps nobody signed in, and is left as a sign-up is. */
export const selectIsVisit = (state: RootState) =>
  selectSessionExists(state) && (selectSignInStatus(state) === 'signedOut' || isIframe());

/** Where a loan is taken at a partner's, the application has a time limit of its own. */
const selectIsBorrowing = (state: RootState) =>
  isPosLoanFlow(selectPartner(state)) || isPosLoanFlowV2(selectPartnerChannel(state));

/** After a long absence the next person finds the page as it begins: nothing of what was proven or typed there is left. */
export async function guardVisit({ isInUse }: { isInUse: boolean }): Promise<void> {
  const session = dangerouslyGetSessionFromStore();
  if (!session || selectIsBorrowing(vantuStore.store.getState())) return;
  if (!isVisitOver()) {
    if (isInUse || Date.now() < staysUntil) rememberVisit();
    return;
  }
  // Whoever has gone on to the app in another tab stays there.
  if (opensAccount(session) && (await readLastUse())) leaveSessionToOthers();
  else await clearSession();
  if (!isIframe()) endInTab.keep('true');
  restartPage();
}

/** For whoever begins at the welcome page, or comes by a link. */
export function beginAnew({ goesOnAfterReload = false } = {}): void {
  const isComingBack = isInterrupted && goesOnAfterReload;
  isInterrupted = false;
  if (!isComingBack && dangerouslyGetSessionFromStore()) void clearSession();
}
