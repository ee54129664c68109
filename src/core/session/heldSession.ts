import { resetSegmentAnalytics } from '@/core/analytics/segmentClient';
import { keepInTab } from '@/core/storage/keepInTab';
import { customerLeft } from '@/core/store/customerLeft';
import {
  clearSession as emptySession,
  selectDepartures,
  selectIsPageCovered,
  sessionClosed,
  updateSession,
} from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { retryAsync } from '@/core/time/retryAsync';
import { holdLock } from '@/platform/holdLock';
import { isReloaded } from '@/platform/isReloaded';
import {
  deleteSecureItem,
  getSecureItem,
  keepSecureItemsInMemory,
  keepSecureItemsOnDevice,
  markSecureItemAsDeleted,
  moveSecureItemsToDevice,
  onSecureItemChange,
  setSecureItem,
} from '@/platform/secureStorage/secureStorage';
import { isSameUser } from './accessToken';
import { hasScope, opensAccount, SCOPES } from './claims';
import { isClosed, withoutTokens } from './closedSession';
import { sessionLogger as logger } from './sessionLogger';
import type { Session } from './types';

let sessionVersion = 0;

/**
 * Goes up with every new session and every sign-out. Work that began under an earlier version must
 * not put its result in place of what came since.
 */
export const getSessionVersion = () => sessionVersion;

export function nextSessionVersion() {
  sessionVersion += 1;
}

/**
 * The session as held: maybe expired, and absent while the stored one hasn't been read, or the passcode is asked for
 * over the page.
 */
export function dangerouslyGetSessionFromStore(): Session | undefined {
  const { session } = vantuStore.store.getState().session;
  return isClosed(session) ? undefined : session;
}

/** What needs the session waits while the page is covered. Gives whether its customer is still there then. */
export async function untilUncovered(): Promise<boolean> {
  const { store } = vantuStore;
  const isCovered = () => selectIsPageCovered(store.getState());
  const departures = selectDepartures(store.getState());
  if (isCovered()) {
    await new Promise<void>((resolve) => {
      const stop = store.subscribe(() => {
        if (isCovered()) return;
        stop();
        resolve();
      });
    });
  }
  return selectDepartures(store.getState()) === departures;
}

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

let restoring: Promise<void> | undefined;

const isKnown = () => vantuStore.store.getState().session.isKnown;

/** A sign-in or sign-out in this run counts, not what is stored: that may be of another tab's customer. */
async function restore() {
  if (isKnown()) return;
  const stored = await inTurn(readCopy, READ_FAILED);
  if (!stored || isClosed(stored) || isKnown()) return;
  logger.debug('Session fetched from encrypted storage');
  hold(stored);
}

/** The session is the device's too from then on, until another tab changes that. */
function hold(stored: Session) {
  // What is being renewed here mustn't open a page for which another tab asks for the passcode.
  if (isClosed(stored)) nextSessionVersion();
  copy = stored;
  vantuStore.store.dispatch(updateSession(stored));
}

/** Signs the customer out here, whatever state the session or the network is in. */
export async function clearSession(reason?: 'refused'): Promise<void> {
  nextSessionVersion();
  const left = copy ?? dangerouslyGetSessionFromStore();
  const wasAnybodyHere = !isKnown() || left;
  vantuStore.store.dispatch(customerLeft(reason));
  // Where nobody was here, the device may have the session of another tab's customer.
  if (wasAnybodyHere) await removeStoredSession(left);
  logger.info('Session cleared');
}

/** Has the passcode asked for over this page and the browser's others. None of them keeps what opens the account. */
export function closeSession(): Promise<void> {
  nextSessionVersion();
  vantuStore.store.dispatch(sessionClosed());
  return closeStoredSession();
}

/** The same where nothing of the customer shows yet: here they leave. */
export function leaveSessionClosed(): Promise<void> {
  nextSessionVersion();
  copy = undefined;
  madeHere.forget();
  vantuStore.store.dispatch(customerLeft());
  return closeStoredSession();
}

/** For whoever leaves for good where the passcode is asked for: it opens nothing any more, in other tabs neither. */
export const forgetClosedSession = () =>
  inTurn(async () => {
    if (isClosed(await readCopy())) await deleteSecureItem(SESSION_KEY);
  }, 'Unable to clear closed session from encrypted storage');

/** Whether this very page has made the session, before it was reloaded. */
export const isFromBeforeReload = ({ createdTime }: Session) =>
  isReloaded() && madeHere.read() === `${createdTime}`;

/** Leaves what the device keeps to whom it belongs: here nobody has a session, also after another reload. */
export function leaveSessionToOthers() {
  copy = undefined;
  madeHere.forget();
  vantuStore.store.dispatch(emptySession());
}

/** For the link of an e-mail, which often opens in another page than the one that waits for it. */
export async function takeUpWaitingSession() {
  if (dangerouslyGetSessionFromStore()) return;
  const stored = await inTurn(readCopy, READ_FAILED);
  const isWaiting = stored && hasScope(SCOPES.MAGIC_LINK_STEP_UP, stored.token.scope);
  if (isWaiting && !isClosed(stored)) hold(stored);
}

const SESSION_KEY = 'vantu_user_session';
const MAX_RETRY_COUNT = 5;
const READ_FAILED = 'Unable to retrieve session from encrypted storage';

/**
 * The device's encrypted copy of the session, which outlives the run, as this tab last knew it. Absent where
 * nobody is signed in, and where the device keeps nothing.
 */
let copy: Session | undefined;

/** When the session was made that this page has left on the device, which is known again after a reload. */
const madeHere = keepInTab('session-made-here');

async function readCopy(): Promise<Session | undefined> {
  const text = await getSecureItem(SESSION_KEY);
  return text ? JSON.parse(text) : undefined;
}

/**
 * Keeps a session on the device. A later one of the same person is only kept while theirs still lies there:
 * another tab may have signed them out, or someone else in. That ends no sign-up, which goes on here alone; nor does
 * one that begins here end anything there.
 */
export const writeStoredSession = (session: Session) =>
  inTurn(async () => {
    const earlier = isOfSamePerson(copy, session) ? copy : undefined;
    const isBeginning = isOnlyBeginning(session, earlier);
    const stored = earlier || isBeginning ? await readCopy() : undefined;
    if (earlier && !isOfSamePerson(stored, session)) {
      if (opensAccount(earlier)) return leaveThisTab(stored);
      if (!opensAccount(session)) return;
    }
    // Another tab asks for the passcode by now, and nobody has given it here.
    const isClosedElsewhere = stored && isClosed(stored) && !stored.isUnused;
    if (isClosedElsewhere && earlier && !isClosed(earlier)) return hold(stored);
    if (stored && opensAccount(stored) && isBeginning) return;
    await setSecureItem(SESSION_KEY, JSON.stringify(session), {
      unused: waitsForLink(session)
        ? undefined
        : {
            // Who hasn't used the browser for a while gives the passcode, also where no page was open to ask for it. Who
            // isn't in yet begins anew: with their session the next person could choose the passcode.
            text: opensAccount(session)
              ? JSON.stringify({ ...withoutTokens(session), isUnused: true })
              : '',
            // Whoever was here before may know the key to their own session, or have chosen it.
            keepsKey:
              earlier !== undefined &&
              isOfSamePerson(stored, session) &&
              !isClosed(stored) &&
              !waitsForLink(stored),
          },
    });
    copy = session;
    madeHere.keep(`${session.createdTime}`);
  }, 'Unable to set session in encrypted storage');

/**
 * Whether nothing can be done with a session until the link of an e-mail is followed, which looks for its customer on the
 * device, maybe long after they last used the browser.
 */
const waitsForLink = (session: Session) =>
  !opensAccount(session) && hasScope(SCOPES.MAGIC_LINK_STEP_UP, session.token.scope);

/** Whether somebody begins to sign in or up. */
const isOnlyBeginning = (session: Session, earlier?: Session) =>
  !opensAccount(session) && !(earlier && opensAccount(earlier)) && !waitsForLink(session);

/** The other tabs hear of it. What another one has done meanwhile counts here, too. */
const closeStoredSession = () =>
  inTurn(async () => {
    const stored = await readCopy();
    if (copy && !isOfSamePerson(stored, copy)) return leaveThisTab(stored);
    if (!stored) return;
    if (!opensAccount(stored)) return deleteSecureItem(SESSION_KEY);
    const closed = withoutTokens(stored);
    await setSecureItem(SESSION_KEY, JSON.stringify(closed));
    if (copy) copy = closed;
  }, 'Unable to close session in encrypted storage');

/** On a partner's page. From then on it doesn't matter who is signed in on the device. */
export function keepSessionInMemory() {
  copy = undefined;
  keepSecureItemsInMemory();
}

/** Once the partner's customer has left. What was theirs is removed first, and nothing of the device's. */
export const keepNextSessionOnDevice = () =>
  inTurn(async () => keepSecureItemsOnDevice(), 'Unable to keep the next session');

/** For a customer who began to sign in on a partner's page: a reload mustn't sign them out at home. */
export const moveSessionToDevice = () =>
  inTurn(moveSecureItemsToDevice, 'Unable to keep the session of a partner’s customer');

/** Takes over what another tab has done: renewed the session, signed the customer out, or someone else in. */
export const followOtherTabs = () =>
  inTurn(async () => {
    const stored = copy && (await readCopy());
    const held = dangerouslyGetSessionFromStore();
    // What this tab has just changed itself is about to be written.
    if (!copy || held?.refreshToken !== copy.refreshToken) return;
    if (!isOfSamePerson(stored, copy)) {
      if (opensAccount(copy)) leaveThisTab(stored);
      return;
    }
    // Whoever has yet to give their passcode there can't open what asks for it here.
    if (opensAccount(copy) && !opensAccount(stored)) return;
    if (stored.refreshToken !== copy.refreshToken && !stored.isUnused) hold(stored);
  }, READ_FAILED);

onSecureItemChange(SESSION_KEY, followOtherTabs);

function isOfSamePerson(stored: Session | undefined, session: Session): stored is Session {
  if (!stored) return false;
  return isClosed(stored) || isClosed(session)
    ? stored.userId === session.userId
    : isSameUser(stored.token, session.token);
}

/** What the device keeps by now is somebody else's, or nothing. */
function leaveThisTab(stored: Session | undefined) {
  copy = undefined;
  nextSessionVersion();
  // This tab may have put back whom the other one had just made analytics forget.
  if (!stored) void resetSegmentAnalytics();
  vantuStore.store.dispatch(customerLeft());
  logger.info('The customer was signed out in another tab');
}

function removeStoredSession(left?: Session) {
  copy = undefined;
  madeHere.forget();
  const isSignUp = left && !opensAccount(left);
  if (!isSignUp) markSecureItemAsDeleted(SESSION_KEY);
  return inTurn(async () => {
    const stored = isSignUp ? await readCopy() : undefined;
    // Somebody has signed in meanwhile, in another tab.
    if (stored && opensAccount(stored)) return;
    await deleteSecureItem(SESSION_KEY);
  }, 'Unable to clear session from encrypted storage');
}

let lastJob: Promise<unknown> = Promise.resolve();

/** One job after the other, in all tabs, so that a slow write can't bring back a session cleared since. */
function inTurn<T>(fn: () => Promise<T>, failureText: string): Promise<T | undefined> {
  const job = lastJob
    .then(() => holdLock(SESSION_KEY, () => retryAsync({ fn, maxRetryCount: MAX_RETRY_COUNT })))
    .catch((error) => {
      logger.error(failureText, { error });
      return undefined;
    });
  lastJob = job;
  return job;
}
