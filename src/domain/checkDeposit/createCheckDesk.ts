import { readMember } from '@/core/api/apiErrorPredicates';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { checkDepositCommands } from '@/domain/banking/commands/checkDepositCommands';
import { askAgain, getAnswer, LostReplyError } from '@/domain/transfers/execution/lostReplies';
import { type CheckInDoubt, forgetCheckInDoubt, keepCheckInDoubt } from './checkInDoubt';
import type { RdcDepositResult, RdcSession } from './endpoints';
import {
  canBeTakenAgain,
  type PendingCheckDeposit,
  toPendingCheckDeposit,
} from './PendingCheckDeposit';
import { readDevice } from './startRdcSession';

/** A check as the customer has prepared it. */
export type Check = {
  pocketId: string;
  /** The session's number of that pocket. */
  accountIndex: number;
  /** Dollars. */
  amount: number;
  front: string;
  back: string;
};

type Batch = {
  id: string;
  sessionToken: string;
  /** What the bank was given, and hasn't judged yet. */
  unjudged?: Check;
};

const { endpoints } = checkDepositCommands;
const untracked = { track: false };

/**
 * Deposits one check. Its photos may be taken again and commands may fail: the bank gets it under one
 * batch id from first to last, so that it can't be deposited twice.
 */
export function createCheckDesk({ dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>) {
  let batch: Batch | undefined;
  /** What was asked when replies were lost, by batch. */
  const unanswered = new Map<string, () => Promise<RdcDepositResult>>();

  async function create(sessionToken: string, check: Check): Promise<Batch> {
    const item = await toItem(sessionToken, check);
    const command = endpoints.bankingCommandCreateRdcDepositItem;
    const { deposit_batch_id } = await dispatch(command.initiate(item, untracked)).unwrap();
    return { id: deposit_batch_id, sessionToken, unjudged: check };
  }

  async function update({ id, sessionToken }: Batch, check: Check) {
    const item = { ...(await toItem(sessionToken, check)), deposit_batch_id: id };
    const command = endpoints.bankingCommandUpdateRdcDeposit;
    return dispatch(command.initiate(item, untracked)).unwrap();
  }

  async function confirm({ id, sessionToken }: Batch, pocketId: string) {
    const deposit = {
      ...(await readDevice()),
      rdc_session_token: sessionToken,
      deposit_batch_id: id,
      pocket_id: pocketId,
    };
    const command = endpoints.bankingCommandConfirmRdcDeposit;
    const send = () => dispatch(command.initiate(deposit, untracked)).unwrap();
    return getAnswer(send(), { find: () => askAgain(send) });
  }

  /** Until the verdict is there, the device remembers that it is still to come. */
  async function awaitVerdict(
    doubt: CheckInDoubt,
    isRepeat: boolean,
    ask: () => Promise<RdcDepositResult>,
  ): Promise<PendingCheckDeposit> {
    const userId = selectUserId(getState());
    const { depositBatchId: id, sessionToken } = doubt;
    await keepCheckInDoubt(userId, doubt);
    try {
      const result = await ask();
      await forgetCheckInDoubt(userId, doubt);
      unanswered.delete(id);
      batch = canBeTakenAgain(result.processed_state) ? { id, sessionToken } : undefined;
      return toPendingCheckDeposit(id, result, doubt.amount);
    } catch (error) {
      // Without a network, nobody has heard more of it either.
      if (isReplyLost(error, { isRepeat }) || (isRepeat && isNotSent(error))) {
        unanswered.set(id, ask);
        throw new LostReplyError();
      }
      unanswered.delete(id);
      await forgetCheckInDoubt(userId, doubt);
      // The bank has no such check (any more), so it starts afresh.
      if (readMember(error, 'status') === 404) batch = undefined;
      throw error;
    }
  }

  return {
    /** The next check is another than the last one, which is still in doubt. */
    startAnew() {
      batch = undefined;
    },

    async deposit(session: RdcSession, check: Check): Promise<PendingCheckDeposit> {
      batch ??= await create(session.rdc_session_token, check);
      const current = batch;
      const doubt = {
        depositBatchId: current.id,
        sessionToken: current.sessionToken,
        pocketId: check.pocketId,
        amount: check.amount,
        since: Date.now(),
      };
      return awaitVerdict(doubt, false, async () => {
        if (!isSame(current.unjudged, check)) {
          const result = await update(current, check);
          // What was never confirmed may only be replaced by that, and lie there undeposited.
          if (!current.unjudged || result.processed_state !== 'UNPROCESSED') return result;
          current.unjudged = check;
        }
        return confirm(current, check.pocketId);
      });
    },

    /** Finds out what became of a check whose verdict never came. */
    ask(doubt: CheckInDoubt): Promise<PendingCheckDeposit> {
      const { depositBatchId: id, sessionToken, pocketId } = doubt;
      const ask = unanswered.get(id) ?? (() => confirm({ id, sessionToken }, pocketId));
      return awaitVerdict(doubt, true, ask);
    },
  };
}

const isSame = (one: Check | undefined, other: Check) =>
  one !== undefined &&
  (Object.keys(other) as (keyof Check)[]).every((key) => one[key] === other[key]);

const toItem = async (sessionToken: string, check: Check) => ({
  ...(await readDevice()),
  rdc_session_token: sessionToken,
  deposit_to_account_number_index: check.accountIndex,
  amount: check.amount,
  front_base64_image: check.front,
  back_base64_image: check.back,
  description: '',
});
