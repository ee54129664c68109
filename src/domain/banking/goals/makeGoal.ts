import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingPocketsApi } from '../bankingPocketsApi';
import { pocketCommands } from '../commands/pocketCommands';
import { type BankingPocket, type PocketIconConfig, PocketType } from '../endpoints';
import { findPocket } from '../pockets/pocketRules';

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

const { bankingCommandCreatePocket: createPocket, bankingCommandSetFirstPocketGoal: setGoal } =
  pocketCommands.endpoints;
const { getBankingPockets } = bankingPocketsApi.endpoints;
const untracked = { track: false };

/** Makes a savings goal once, however often it is tried, and ends when it is among the pockets. */
export async function makeGoal(
  store: ApiStore,
  { name, iconConfig, goalAmount }: NewGoal,
): Promise<MadeGoal> {
  const { dispatch } = store;
  const userId = selectUserId(store.getState());
  const wanted = { pocket_name: name, type: PocketType.Saving, pocket_icon_config: iconConfig };
  const created = await dispatch(createPocket.initiate(wanted, untracked));
  if (!created.data) {
    logger.error('Unable to create pocket', { userId, error: created.error });
    throw created.error;
  }
  const { pocket_id } = created.data;
  let lacksAmount = false;
  if (goalAmount !== undefined) {
    const goal = { pocket_id, goal_amount: goalAmount };
    const { error } = await dispatch(setGoal.initiate(goal, untracked));
    if (error) logger.error('Update goal command failed', { userId, error });
    lacksAmount = error !== undefined;
  }
  const pockets = await readNow(store, getBankingPockets, { userId }).catch(() => []);
  const pocket = findPocket(pockets, pocket_id);
  if (!pocket) {
    logger.error('Failed to confirm pocket creation - query max polling reached.', { userId });
    // By this status `isReplyLost` knows that the pocket may still come.
    throw Object.assign(new Error('POCKET_CREATION_FAILED'), { status: 'NOT_LISTED' });
  }
  return { pocket, lacksAmount };
}
