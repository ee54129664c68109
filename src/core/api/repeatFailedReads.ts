import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { type AppDispatch, apiFamilies } from '@/core/store/createStore';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { hasNoAnswer } from './apiErrorPredicates';
import { askFrom, NOBODY } from './baseQuery/awaitedRequests';

type Endpoint = {
  initiate: (
    args: unknown,
    options: { subscribe: false; forceRefetch: true },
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

/** Whether the back end has answered all that couldn't be read, so that it isn't the customer's connection. */
export function selectHasBackEndFailed(state: RootState): boolean {
  const errors = apiFamilies.flatMap(({ util }) =>
    util.selectAllQueryEntries(state as never).flatMap(({ error }) => (error ? [error] : [])),
  );
  return errors.length > 0 && !errors.some(hasNoAnswer);
}

/** For a "Try again", which may begin more than reads. */
export function useRepeatFailedReads(more?: () => unknown): () => Promise<unknown> {
  const dispatch = useAppDispatch();
  return async () => Promise.all([dispatch(repeatFailedReads()), more?.()]);
}
