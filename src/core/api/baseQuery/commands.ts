import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type {
  BaseQueryApi,
  FetchArgs,
  FetchBaseQueryError,
  FetchBaseQueryMeta,
  QueryReturnValue,
} from '@reduxjs/toolkit/query/react';
import {
  forgetProductToCome,
  noteProductToCome,
  type Opening,
} from '@/core/enrollments/productsToCome';
import { waitAtMostUncovered } from '@/core/session/waitAtMostUncovered';
import type { AppStore } from '@/core/store/createStore';
import type { Tags } from '@/core/store/readAnew';
import type { RootState } from '@/core/store/rootReducer';
import { forceUpdateOfAllTransactions } from '@/core/store/slices/appSlice';
import { selectDepartures, selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { delay, waitAtMost } from '@/core/time/delay';
import { HALF_SEC_IN_MS, ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { getNetworkState } from '@/platform/networkState';
import { readMember } from '../apiErrorPredicates';
import { IDEMPOTENCY_KEY_HEADER } from '../constants/headers';
import { isReplyLost, NOT_SHOWN } from '../lostReply';
import { keepingLists, noteTouched, readChanged } from '../readChanged';

export type ApiStore = Pick<AppStore, 'dispatch' | 'getState'>;

/** What an endpoint says of its command, beside where that is sent. */
export type CommandRules = {
  /**
   * All that shows what the command changes: read anew when it has ended, however that was. After a yes it ends once it
   * `isDone`, or the pages that show what was chosen meanwhile would go back to what was there before.
   */
  touches?: Tags;
  /** The bank must then look up the activity of pockets anew. */
  movesMoney?: boolean;
  /**
   * Whether the change is there, asked of the back end anew. Where no plain yes came back, this decides:
   * the reply may be lost, or an earlier try has done it. Callers that need the reply get this one.
   * @param hasYes The back end has said yes. Only then may what it doesn't tell of the change count as made.
   */
  isDone?: (store: ApiStore, hasYes: boolean) => Promise<boolean | { reply: unknown }>;
  /** A yes alone doesn't count: the command is made only once the change shows. */
  mustShow?: boolean;
  /** The command spends a code, a link or the like. After that, the reply can only be had under the same key. */
  spendsProof?: boolean;
  /** What the customer holds once it's made. The session's token tells that only later, and home with it. */
  opens?: (store: ApiStore) => Opening | undefined;
  /** What is changed, as it is called to the customer: "your card". */
  thing?: () => string;
};

export type ApiRequest = FetchArgs & CommandRules;

type Reply = QueryReturnValue<unknown, FetchBaseQueryError, FetchBaseQueryMeta>;

/** What got lost is given a moment to arrive before anybody looks. */
const PAUSE_BEFORE_LOOK_MS = ONE_SEC_IN_MS;
const LONGEST_LOOK_MS = 5000;
/** How long books may take to follow. In doubt there may be nothing to wait for. */
const WAIT_AFTER_YES_MS = 4 * ONE_SEC_IN_MS;
const WAIT_UNTIL_SHOWN_MS = 10 * ONE_SEC_IN_MS;
const WAIT_IN_DOUBT_MS = 3 * ONE_SEC_IN_MS;

/** Commands that last ended without anybody knowing how, each customer's by its endpoint. */
const inDoubt = new Set<string>();

/** The keys of commands that spend a proof and have had no answer yet, by what they say. */
const unansweredKeys = new Map<string, string>();

/**
 * Sends a command, which then ends in one of three ways: it's made, also where only the back end's books
 * tell; it's refused; or nobody knows, for which `isReplyLost` holds.
 */
export const sendCommand = (...command: Parameters<typeof runCommand>): Promise<Reply> =>
  keepingLists(() => runCommand(...command));

async function runCommand(
  { touches, movesMoney, isDone, mustShow, spendsProof, opens, thing: _, ...request }: ApiRequest,
  api: BaseQueryApi,
  send: (request: FetchArgs) => Reply | PromiseLike<Reply>,
): Promise<Reply> {
  const command = `${selectDepartures(api.getState() as RootState)}:${api.endpoint}`;
  if (await isOffline()) return { error: NOT_SENT };
  const since = Date.now();
  // Whoever reloads the page before the reply, or while the change is looked for, doesn't hear of either.
  if (touches) void noteTouched(touches, since);
  // Before it's sent, as the customer may leave or close the app before it has ended.
  const takeBack = await noteOpening(opens, api);
  // What an earlier try may have done is looked for first, and never done twice.
  const isAwaited = mustShow || touches !== undefined;
  const earlier =
    isDone && inDoubt.has(command) && (await look(isDone, api, isAwaited ? WAIT_IN_DOUBT_MS : 0));
  const proof = spendsProof ? `${command} ${JSON.stringify(request.body)}` : undefined;
  const sent = proof ? underFirstKey(request, proof) : request;
  let result: Reply = earlier ? { data: replyOf(earlier) } : await getReply(sent, send);
  const { error } = result;
  if (error && !api.signal.aborted) {
    const failure = inDoubt.has(command) ? { ...error, isRepeat: true } : error;
    const isOpen = isReplyLost(failure);
    if (isOpen && isDone) await delay(PAUSE_BEFORE_LOOK_MS);
    const found = isDone && (await look(isDone, api, isOpen ? WAIT_IN_DOUBT_MS : 0));
    result = found
      ? { data: replyOf(found), meta: result.meta }
      : { error: failure, meta: result.meta };
    if (isOpen && !found) inDoubt.add(command);
    else inDoubt.delete(command);
  } else if (!error) {
    inDoubt.delete(command);
    if (isDone && mustShow) {
      const isShown = await look(isDone, api, WAIT_UNTIL_SHOWN_MS, true);
      if (!isShown) {
        inDoubt.add(command);
        result = { error: NOT_SHOWN, meta: result.meta };
      }
    } else if (isDone && touches) {
      // Nobody is kept longer for a slow reading.
      await waitAtMost(WAIT_AFTER_YES_MS, look(isDone, api, WAIT_AFTER_YES_MS, true));
    }
  }
  if (proof && !isReplyLost(result.error)) unansweredKeys.delete(proof);
  if (result.error && !isReplyLost(result.error)) await takeBack?.();
  const mark = () => void (movesMoney && api.dispatch(forceUpdateOfAllTransactions()));
  const isRefused = Boolean(result.error) && !isReplyLost(result.error);
  const change = { isRefused, mark, since };
  if (touches) void readChanged(api.dispatch, touches, change);
  else mark();
  return result;
}

/** Notes what a command opens. Gives the way to take that back, for one that is refused. */
async function noteOpening(opens: CommandRules['opens'], api: BaseQueryApi) {
  const opening = opens?.(storeOf(api));
  const userId = opening && selectSessionUserId(api.getState() as RootState);
  if (!userId) return undefined;
  const before = await noteProductToCome(userId, opening);
  return () => forgetProductToCome(userId, opening.product, before);
}

/** A command that is sent again, however much later, keeps the key of its first try until it is answered. */
function underFirstKey(request: FetchArgs, proof: string): FetchArgs {
  const ownKey = readMember(request.headers, IDEMPOTENCY_KEY_HEADER) as string;
  const key = unansweredKeys.get(proof) ?? ownKey;
  unansweredKeys.set(proof, key);
  return { ...request, headers: { ...request.headers, [IDEMPOTENCY_KEY_HEADER]: key } };
}

/** Under a key the back end does a command once, and can be asked again for a reply that got lost. */
async function getReply(
  request: FetchArgs,
  send: (request: FetchArgs) => Reply | PromiseLike<Reply>,
): Promise<Reply> {
  const result = await send(request);
  const hasKey = readMember(request.headers, IDEMPOTENCY_KEY_HEADER) !== undefined;
  if (!hasKey || !isReplyLost(result.error)) return result;
  await delay(PAUSE_BEFORE_LOOK_MS);
  const again = await send(request);
  if (!again.error) return again;
  const error = { ...again.error, isRepeat: true };
  return { error, meta: again.meta };
}

type Query<Args, Data> = {
  initiate: (
    args: Args,
    options: { subscribe: false; forceRefetch: true },
  ) => ThunkAction<{ unwrap: () => Promise<Data> }, RootState, unknown, UnknownAction>;
};

/** What the back end tells now; for `isDone`. */
export const readNow = <Args, Data>(
  { dispatch }: ApiStore,
  query: Query<Args, Data>,
  args: NoInfer<Args>,
): Promise<Data> =>
  dispatch(query.initiate(args, { subscribe: false, forceRefetch: true })).unwrap();

const NOT_SENT = { status: 'FETCH_ERROR', error: 'offline', isNotSent: true } as const;

async function isOffline(): Promise<boolean> {
  const state = await getNetworkState().catch(() => undefined);
  return state?.isConnected === false;
}

const storeOf = ({ dispatch, getState }: BaseQueryApi): ApiStore => ({
  dispatch,
  getState: getState as ApiStore['getState'],
});

const replyOf = (found: true | { reply: unknown }) => (found === true ? null : found.reply);

/** Looks once, or for so long until the change shows. */
async function look(
  isDone: NonNullable<CommandRules['isDone']>,
  api: BaseQueryApi,
  forMs = 0,
  hasYes = false,
) {
  const store = storeOf(api);
  const end = Date.now() + forMs;
  for (;;) {
    const answer = waitAtMostUncovered(LONGEST_LOOK_MS, isDone(store, hasYes));
    const found = await answer.catch(() => undefined);
    if (found) return found;
    if (Date.now() >= end) return undefined;
    await delay(HALF_SEC_IN_MS);
  }
}
