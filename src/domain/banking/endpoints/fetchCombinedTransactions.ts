/*
 * Loads a page of a pocket's transactions through the base query it is handed, and forces a
 * refresh if the store has a flag for that pocket. The flag is read before the request and cleared
 * only after it succeeds, so a forced load that fails is forced again next time.
 */
import type { FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import { selectForcedUpdateTransactionFlag } from '@/core/app/appSelectors';
import { clearForcedUpdateTransactionFlag } from '@/core/app/appSlice';
import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import type { CombinedTransactionsArgs, CombinedTransactionsReply } from './combinedTransactions';
import { combinedTransactionsRequest } from './combinedTransactionsRequest';

type Reply = { data?: unknown; error?: FetchBaseQueryError };
type Api = { dispatch: AppDispatch; getState: () => unknown };

/** One page; the first one asked for after money has moved is read anew by the back end. */
export async function fetchCombinedTransactions(
  args: CombinedTransactionsArgs,
  { dispatch, getState }: Api,
  send: (request: FetchArgs) => Reply | PromiseLike<Reply>,
) {
  const flags = selectForcedUpdateTransactionFlag(getState() as RootState);
  // A pocket with no entry gives undefined, which means an ordinary read.
  const isForced = flags[args.pocketId] === true;
  const { data, error } = await send(combinedTransactionsRequest(args, isForced));
  if (error) return { error };
  if (isForced) dispatch(clearForcedUpdateTransactionFlag(args.pocketId));
  return { data: data as CombinedTransactionsReply };
}
