import {
  isBankingMoneyMovementStepUpExpiredApiError,
  isBankingMoneyMovementStepUpIncorrectInputApiError,
  isBankingMoneyMovementStepUpMaxAttemptsMetApiError,
} from '@/core/api/apiErrorPredicates';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { readChanged } from '@/core/api/readChanged';
import type { AppStore } from '@/core/store/createStore';
import { forceUpdateOfAllTransactions } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import { verificationCommands } from '@/domain/banking/commands/verificationCommands';
import type { DebitOctStatus } from '@/domain/banking/endpoints';
import { askAgain } from '../execution/lostReplies';
import type { Transfer } from '../execution/Transfer';

/** A push to a card that waits for the code from a text message. */
export type HeldPush = { id: string; transfer: Transfer };

/** "stopped": it will never be sent. "unknown": nobody can tell. */
type PushState = 'sent' | 'waiting' | 'stopped' | 'unknown';
export type CodeOutcome = PushState | 'wrongCode' | 'expiredCode';

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

const { endpoints } = verificationCommands;
const untracked = { track: false };

/** One that is in review may still be stopped. */
const STATES: Partial<Record<DebitOctStatus, PushState>> = {
  MOVE_FUND_VERIFICATION_REQUIRED: 'waiting',
  MOVE_FUND_REQUESTED: 'sent',
  MOVE_FUND_STARTED: 'sent',
  TRANSACTION_STARTED: 'sent',
  MOVE_FUND_COMPLETED: 'sent',
  MOVE_FUND_FAILED: 'stopped',
  REMOVE_HOLD_REQUESTED: 'stopped',
};

/** Asks the back end what became of the push. */
export async function lookUpPush(store: Store, { id }: HeldPush): Promise<PushState> {
  const request = bankingPocketsApi.endpoints.getBankingDebitOctOutStatus.initiate(
    { userId: selectUserId(store.getState()), debitOctId: id },
    { subscribe: false, forceRefetch: true },
  );
  try {
    const { status } = await askAgain(() => store.dispatch(request).unwrap());
    return STATES[status] ?? 'unknown';
  } catch {
    return 'unknown';
  }
}

/** Lets the push go. An answer that says nothing of the code is followed by a look at the push. */
export async function submitCode(
  store: Store,
  push: HeldPush,
  otp: string,
  onLookUp: () => void,
): Promise<CodeOutcome> {
  const command = endpoints.bankingCommandDebitOctCompleteCustomerVerification;
  const { error } = await store.dispatch(
    command.initiate({ debit_oct_out_id: push.id, otp }, untracked),
  );
  if (!error) return 'sent';
  if (isBankingMoneyMovementStepUpIncorrectInputApiError(error)) return 'wrongCode';
  if (isBankingMoneyMovementStepUpExpiredApiError(error)) return 'expiredCode';
  onLookUp();
  const state = await lookUpPush(store, push);
  // No code is taken any more, and the money would stay set aside.
  const isOver = state === 'waiting' && isBankingMoneyMovementStepUpMaxAttemptsMetApiError(error);
  return isOver && (await cancelPush(store, push)) ? 'stopped' : state;
}

/** Whether a new code is on its way. */
export async function resendCode({ dispatch }: Store, { id }: HeldPush): Promise<boolean> {
  const command = endpoints.bankingCommandDebitOctResendVerificationCode;
  return !(await dispatch(command.initiate({ debit_oct_out_id: id }, untracked))).error;
}

/** Whether the money that was set aside is free again. */
export async function cancelPush({ dispatch }: Store, { id }: HeldPush): Promise<boolean> {
  const command = endpoints.bankingCommandDebitOctCancelCustomerVerification;
  return !(await dispatch(command.initiate({ debit_oct_out_id: id }, untracked))).error;
}

/** Balance, activity and limit are read anew once it has ended. */
export const refreshAfterPush = ({ dispatch }: Store) =>
  readChanged(
    dispatch,
    [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG, BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG],
    { mark: () => dispatch(forceUpdateOfAllTransactions()) },
  );
