import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { type AppDispatch, apiFamilies, customersFamilies } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import { QUIETLY } from '@/core/store/quietReads';
import type { RootState } from '@/core/store/rootReducer';
import { askFrom, NOBODY } from './baseQuery/awaitedRequests';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_START_GLOBAL_TRANSFER_CACHE_TAG,
  DEFAULT_L1_CACHE_DURATION,
} from './constants/generalConstants';

type Endpoint = {
  initiate: (
    args: unknown,
    options: { subscribe: false; forceRefetch: true | number; refetchCachedPages?: true },
  ) => ThunkAction<unknown, RootState, unknown, UnknownAction>;
};

/**
 * Asks again for everything that couldn't be read and that some screen still uses. Whatever fails once
 * more says so in its place.
 */
export const repeatFailedReads =
  () =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    const repeats: unknown[] = [];
    for (const { util, endpoints } of apiFamilies) {
      const uses = dispatch(util.getMiddlewareState());
      for (const read of util.selectAllQueryEntries(getState() as never)) {
        if (read.status !== 'rejected' || !uses?.getSubscriptionCount(read.queryCacheKey)) continue;
        const { initiate } = (endpoints as Record<string, Endpoint>)[read.endpointName] as Endpoint;
        repeats.push(
          askFrom(NOBODY, () =>
            dispatch(initiate(read.originalArgs, { subscribe: false, forceRefetch: true })),
          ),
        );
      }
    }
    await Promise.all(repeats);
  };

/** More at a time would keep the customer's own requests waiting on a slow network. */
const RENEWED_AT_A_TIME = 3;
let roundsUnderWay = 0;

/**
 * Brings up to date what screens have shown for a while, the balances first. Only records bear tags: what was
 * asked for once, such as a code to show, stays, and so does an offer that the customer is looking at. Where the back
 * end's clock was moved, all is old.
 */
export const renewOldReads =
  ({ isAllOld = false } = {}) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<void> => {
    // A browser may tell in several ways at once that the customer is back.
    if (roundsUnderWay > 0 && !isAllOld) return;
    const reads = customersFamilies.flatMap(({ util, endpoints, tagTypes }) => {
      const tags = [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG, ...tagTypes].filter(
        (tag) => tagTypes.includes(tag) && tag !== BANKING_START_GLOBAL_TRANSFER_CACHE_TAG,
      );
      // What isn't there is loading, or was asked for again by `repeatFailedReads`.
      const shown = util
        .selectAllQueryEntries(getState() as never)
        .filter(({ status }) => status === 'fulfilled')
        .map(({ queryCacheKey }) => queryCacheKey);
      return util
        .selectInvalidatedBy(getState() as never, tags as never[])
        .filter(({ queryCacheKey }) => shown.includes(queryCacheKey))
        .map((read) => ({ ...read, util, endpoints: endpoints as Record<string, Endpoint> }));
    });
    const queue = reads.values();
    const renewInTurn = async () => {
      for (const { util, endpoints, endpointName, originalArgs, queryCacheKey } of queue) {
        const countUses = () =>
          dispatch(util.getMiddlewareState())?.getSubscriptionCount(queryCacheKey) ?? 0;
        const { initiate } = endpoints[endpointName] as Endpoint;
        const options = {
          subscribe: false,
          forceRefetch: DEFAULT_L1_CACHE_DURATION,
          // A list stays as long as the customer has read on in it.
          refetchCachedPages: true,
        } as const;
        const uses = countUses();
        if (uses > 0) {
          const forceRefetch = isAllOld || DEFAULT_L1_CACHE_DURATION;
          await dispatch(initiate(originalArgs, { ...options, ...QUIETLY, forceRefetch }));
        }
        // Whoever came meanwhile waits for the reply: if there was none, they have to hear of it.
        if (countUses() > uses) await dispatch(initiate(originalArgs, options));
      }
    };
    roundsUnderWay += 1;
    await Promise.all(Array.from({ length: RENEWED_AT_A_TIME }, renewInTurn)).finally(() => {
      roundsUnderWay -= 1;
    });
  };

/** For a "Try again", which may begin more than reads. */
export function useRepeatFailedReads(more?: () => unknown): () => Promise<unknown> {
  const dispatch = useAppDispatch();
  return async () => Promise.all([dispatch(repeatFailedReads()), more?.()]);
}
