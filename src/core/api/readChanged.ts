import { getItemFromAsyncStorage, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import type { AppDispatch } from '@/core/store/createStore';
import type { Tags } from '@/core/store/readAnew';
import type { RootState } from '@/core/store/rootReducer';
import { forceUpdateOfAllTransactions } from '@/core/store/slices/appSlice';
import { selectDepartures } from '@/core/store/slices/sessionSlice';
import { delay, waitAtMost } from '@/core/time/delay';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { READ_ON_AFTER_MS, TRANSFER_POST_CREATE_DELAY_MS } from './constants/generalConstants';
import { invalidateTags, withLists } from './invalidateTags';
import { renewTouched, selectUnsettled } from './renewReads';

let commandsUnderWay = 0;
let waiting: (() => void)[] = [];

/** Even a command that is asked for twice has had its answers by then. */
const LONGEST_COMMAND_MS = 2.5 * ONE_MIN_IN_MS;

/**
 * Runs a command. Where its reply gets lost, it's found by what is new in a list, which therefore isn't read by the way
 * meanwhile.
 */
export function keepingLists<Reply>(run: () => Promise<Reply>): Promise<Reply> {
  commandsUnderWay += 1;
  const command = run();
  const end = () => {
    commandsUnderWay -= 1;
    if (commandsUnderWay > 0) return;
    for (const goOn of waiting) goOn();
    waiting = [];
  };
  // The card vault never answers whoever has left its fields meanwhile.
  void waitAtMost(LONGEST_COMMAND_MS, command).then(end, end);
  return command;
}

type Change = {
  /** Nothing is to follow, but what it was refused for may have changed elsewhere. */
  isRefused?: boolean;
  /** Says ahead of each reading what the back end itself has to look up anew. */
  mark?: () => void;
  /** When the command began; milliseconds since the epoch. Only its endpoint knows. */
  since?: number;
  /** When a flow sent its command. What is read on since before that may be for an earlier try, which was refused. */
  sentAt?: number;
};

/** When commands last named each tag. The flow that has sent one may name the same right after it. */
const namedAt = new Map<string, number>();
const SAME_COMMAND_MS = 300;

/** What is read on just now, each after a command of its own, and since when. */
const underWay = new Map<Tags, number>();
const isReadOn = (tag: Tags[number], atLeastSince = 0) =>
  [...underWay].some(
    ([tags, begunAt]) =>
      begunAt >= atLeastSince && tags.some((one) => JSON.stringify(one) === JSON.stringify(tag)),
  );
/** A flow may hear only then how its command ended. By the last early reading, lists have followed that, too. */
const SAME_FLOW_MS = 2500;

/**
 * For what a command has changed: read at once, and on until it has changed, as the back end's lists may follow late.
 */
export async function readChanged(dispatch: AppDispatch, touched: Tags, change: Change = {}) {
  const begunAt = Date.now();
  const isOfFlow = change.since === undefined;
  const tags = touched.filter((tag) => {
    const name = JSON.stringify(tag);
    if (isOfFlow) return begunAt - (namedAt.get(name) ?? 0) > SAME_COMMAND_MS;
    namedAt.set(name, begunAt);
    return true;
  });
  if (tags.length === 0) return;
  change.mark?.();
  invalidateTags(dispatch, tags);
  const sameSince = Math.max(begunAt - SAME_FLOW_MS, change.sentAt ?? 0);
  const others = tags.filter((tag) => !isOfFlow || !isReadOn(tag, sameSince));
  if (change.isRefused || others.length === 0) return;
  // What changes next may be the work of the command before. It doesn't tell then that this one's shows, too.
  const isAlone = !others.some((tag) => isReadOn(tag));
  void noteTouched(others, begunAt);
  await dispatch(readOn(others, change, { begunAt, isAlone }));
}

const STORAGE_KEY = 'READ_ON_AFTER_RELOAD';
type Touched = { tags: Tags; at: number };
/** When that was touched of which this page knows. */
let knownAt = 0;

/**
 * For whoever reloads the page right after a command, or turns to another tab: they may have what the books held before
 * it.
 */
export async function readOnElsewhere(dispatch: AppDispatch) {
  const { tags, at } = await readTouched();
  if (at <= knownAt) return;
  knownAt = at;
  // What has changed may have been money.
  const mark = () => dispatch(forceUpdateOfAllTransactions());
  await dispatch(readOn(tags, { mark }, { begunAt: at, isAlone: false }));
}

export async function noteTouched(tags: Tags, at: number) {
  knownAt = at;
  const before = await readTouched();
  const touched: Touched = { tags: [...before.tags, ...tags], at };
  await setItemInAsyncStorage(STORAGE_KEY, JSON.stringify(touched));
}

async function readTouched(): Promise<Touched> {
  const stored = await getItemFromAsyncStorage(STORAGE_KEY).catch(() => null);
  const touched: Touched = JSON.parse(stored ?? '{ "tags": [], "at": 0 }');
  const isOver = Date.now() - touched.at > Math.max(...READ_ON_AFTER_MS.late);
  return isOver ? { tags: [], at: 0 } : touched;
}

type Start = { begunAt: number; isAlone: boolean };

const readOn =
  (touched: Tags, { mark, since }: Change, { begunAt, isAlone }: Start) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    underWay.set(touched, begunAt);
    const tags = withLists(touched);
    const departures = selectDepartures(getState());
    const began = since ?? begunAt;
    const reading = { since: began, lastAt: began };
    const { early, late } = READ_ON_AFTER_MS;
    const times = [...early, ...late].map((after) => begunAt + after);
    for (const [index, time] of times.entries()) {
      await delay(Math.max(0, time - Date.now()));
      await untilCommandsEnd();
      const isNextDue = Date.now() >= (times[index + 1] ?? Number.POSITIVE_INFINITY);
      if (isNextDue) continue;
      // The next customer has changed nothing yet.
      if (selectDepartures(getState()) !== departures) break;
      // What a quick bank shows by now is read once more with the next: a balance may follow later than another.
      const isFirst = index === 0;
      const readAt = Date.now();
      const lastAt = isFirst ? readAt : reading.lastAt;
      const unsettled = isAlone ? selectUnsettled(getState(), tags, { ...reading, lastAt }) : tags;
      if (unsettled.length === 0 && !isFirst) break;
      mark?.();
      // Long lists wait for news beside them, which may have come long before their own.
      const isLast = index === times.length - 1;
      dispatch(renewTouched(unsettled, isLast ? { ...reading, lastAt: 0 } : reading));
      if (!isFirst) reading.lastAt = readAt;
    }
    underWay.delete(touched);
  };

async function untilCommandsEnd() {
  while (commandsUnderWay > 0) {
    await new Promise<void>((resolve) => waiting.push(resolve));
    // Whoever was refused may try again at once.
    await delay(TRANSFER_POST_CREATE_DELAY_MS);
  }
}
