import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { askAgain, isReplyLost, replyInTime } from '@/domain/transfers/execution/lostReplies';
import { isOffline, OfflineError } from '@/domain/transfers/execution/makeOnce';
import { bankingPocketsApi } from '../bankingPocketsApi';
import { pocketCommands } from '../commands/pocketCommands';
import { type BankingPocket, OwnerRelation, type PocketIconConfig, PocketType } from '../endpoints';
import {
  CREATE_GOAL_MUTATION_POLLING_INTERVAL_MS,
  CREATE_GOAL_POLLING_MAX_ITERATION,
  findPocket,
  isUserGeneratedPocket,
} from '../pockets/pocketRules';

const logger = new EnhancedLogger({ namespace: 'CreateGoalMutation', teamTag: 'CORE_APP' });

export type NewGoal = {
  /** No other pocket has it. */
  name: string;
  iconConfig: PocketIconConfig;
  /** Dollars. */
  goalAmount?: number;
};

export type MadeGoal = {
  pocket: BankingPocket;
  /** The goal is there, but without the amount it was to have. */
  lacksAmount: boolean;
};

/** "refused": there is no goal. "unconfirmed": there may be one; trying again makes no second. */
export class GoalNotMadeError extends Error {
  constructor(readonly outcome: 'refused' | 'unconfirmed') {
    super('POCKET_CREATION_FAILED');
    this.name = 'GoalNotMadeError';
  }
}

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/** Tries that never ended, by customer and name, with the pocket's id where a reply told it. */
const openTries = new Map<string, string | undefined>();

const underWay = new Map<string, Promise<MadeGoal>>();

/** Makes a savings goal once, however often it is tried, and ends when it is among the pockets. */
export function makeGoal(store: Store, goal: NewGoal): Promise<MadeGoal> {
  const userId = selectUserId(store.getState());
  const tryKey = `${userId}:${goal.name.toLowerCase()}`;
  const making =
    underWay.get(tryKey) ??
    makeOrFind(store, goal, userId, tryKey).finally(() => underWay.delete(tryKey));
  underWay.set(tryKey, making);
  return making;
}

async function makeOrFind(
  store: Store,
  goal: NewGoal,
  userId: string,
  tryKey: string,
): Promise<MadeGoal> {
  const name = goal.name.toLowerCase();
  const isTheGoal = (pocket: BankingPocket) =>
    isUserGeneratedPocket(pocket) &&
    pocket.context_user_relation === OwnerRelation.Owner &&
    pocket.name.toLowerCase() === name;

  if (await isOffline()) throw new OfflineError();
  const findEarlier = async () =>
    openTries.has(tryKey) ? (await readPockets(store, userId))?.find(isTheGoal) : undefined;
  let pocketId = openTries.get(tryKey) ?? (await findEarlier())?.pocket_id;
  if (!pocketId) {
    pocketId = await create(store, goal).catch(async (error) => {
      logger.error('Unable to create pocket', { userId, error });
      if (isReplyLost(error)) return undefined;
      // Its name may be taken by the earlier try, which has arrived by now.
      const earlier = await findEarlier();
      if (earlier) return earlier.pocket_id;
      openTries.delete(tryKey);
      throw new GoalNotMadeError('refused');
    });
    openTries.set(tryKey, pocketId);
  }

  const listed = await waitForPocket(store, userId, (pockets) =>
    pocketId ? findPocket(pockets, pocketId) : pockets.find(isTheGoal),
  );
  if (!listed) {
    logger.error('Failed to confirm pocket creation - query max polling reached.', { userId });
    throw new GoalNotMadeError('unconfirmed');
  }
  openTries.delete(tryKey);
  return setAmount(store, userId, listed, goal.goalAmount);
}

const { bankingCommandCreatePocket: createPocket, bankingCommandSetFirstPocketGoal: setGoal } =
  pocketCommands.endpoints;

async function create({ dispatch }: Store, { name, iconConfig }: NewGoal): Promise<string> {
  const pocket = {
    pocket_name: name,
    type: PocketType.Saving,
    pocket_icon_config: iconConfig,
  };
  const request = dispatch(createPocket.initiate(pocket, { track: false })).unwrap();
  return (await replyInTime(request)).pocket_id;
}

async function setAmount(
  store: Store,
  userId: string,
  pocket: BankingPocket,
  goalAmount: number | undefined,
): Promise<MadeGoal> {
  if (goalAmount === undefined) return { pocket, lacksAmount: false };
  const goal = { pocket_id: pocket.pocket_id, goal_amount: goalAmount };
  const send = () => store.dispatch(setGoal.initiate(goal, { track: false })).unwrap();
  try {
    await send().catch((error) => {
      if (!isReplyLost(error)) throw error;
      return askAgain(send);
    });
  } catch (error) {
    logger.error('Update goal command failed', { userId, error });
    return { pocket, lacksAmount: true };
  }
  // All that shows the goal shows it with its amount.
  const pockets = await readPockets(store, userId);
  return { pocket: findPocket(pockets ?? [], pocket.pocket_id) ?? pocket, lacksAmount: false };
}

async function waitForPocket(
  store: Store,
  userId: string,
  find: (pockets: BankingPocket[]) => BankingPocket | undefined,
): Promise<BankingPocket | undefined> {
  for (let read = 1; read <= CREATE_GOAL_POLLING_MAX_ITERATION; read += 1) {
    const found = find((await readPockets(store, userId)) ?? []);
    if (found) return found;
    await delay(CREATE_GOAL_MUTATION_POLLING_INTERVAL_MS);
  }
  return undefined;
}

/** Nothing when they can't be read just now. */
async function readPockets({ dispatch }: Store, userId: string) {
  const { initiate } = bankingPocketsApi.endpoints.getBankingPockets;
  const read = initiate({ userId, unfiltered: false }, { subscribe: false, forceRefetch: true });
  const { data, isSuccess } = await dispatch(read);
  return isSuccess ? data : undefined;
}
