import {
  configureStore,
  createDynamicMiddleware,
  type Middleware,
  type Reducer,
  type ThunkAction,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { ApiMiddlewareState } from '@reduxjs/toolkit/query/react';
import { customerLeft } from './customerLeft';
import { withQuietReads } from './quietReads';
import { ownTags, readAnew } from './readAnew';
import { type RootState, rootReducer } from './rootReducer';
import { vantuStore } from './vantuStore';

type SliceLike = { reducerPath: string; reducer: Reducer };
type ReadInCache = { queryCacheKey: string; endpointName: string; originalArgs?: unknown };
type ApiFamily = SliceLike & {
  middleware: Middleware;
  endpoints: object;
  util: {
    resetApiState: () => UnknownAction;
    invalidateTags: (tags: never[]) => UnknownAction;
    selectAllQueryEntries: (state: never) => (ReadInCache & {
      status: string;
      data?: unknown;
      error?: unknown;
      changedAt?: number;
      startedTimeStamp?: number;
      fulfilledTimeStamp?: number;
    })[];
    selectInvalidatedBy: (state: never, tags: never[]) => ReadInCache[];
    getMiddlewareState: () => ThunkAction<
      ApiMiddlewareState | undefined,
      unknown,
      unknown,
      UnknownAction
    >;
  };
  internalActions: { removeQueryResult: (read: never) => UnknownAction };
};

const dynamicMiddleware = createDynamicMiddleware();
/** All request caches. */
export const apiFamilies: ApiFamily[] = [];
/** Those that go when their customer does. */
export const customersFamilies: (ApiFamily & { tagTypes: readonly string[] })[] = [];

export function createStore() {
  return configureStore({
    reducer: appReducer,
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware().concat([passToFamilies, dynamicMiddleware.middleware]),
  });
}

export type AppStore = ReturnType<typeof createStore>;
export type AppDispatch = AppStore['dispatch'];

/** Called by a slice's module when it loads, so that the first chunk needn't carry every product. */
export function joinSlice(slice: SliceLike) {
  rootReducer.inject(slice);
  // The state shows a new slice from the next action on.
  vantuStore.store?.dispatch({ type: 'sliceJoined', payload: slice.reducerPath });
}

/** The same for a request cache. A public one holds nothing of the customer, and outlasts them. */
export function joinApiFamily(
  api: ApiFamily,
  { isPublic = false, tagTypes = [] as readonly string[] } = {},
) {
  apiFamilies.push(api);
  if (!isPublic) customersFamilies.push({ ...api, tagTypes });
  dynamicMiddleware.addMiddleware(api.middleware);
  joinSlice({ reducerPath: api.reducerPath, reducer: withQuietReads(api.reducer) });
}

/** The caches go with the customer in one store update; no reader sees a half-emptied state. */
const appReducer = ((state, action) =>
  rootReducer(
    customerLeft.match(action) ? withoutCaches(state) : state,
    action,
  )) as Reducer<RootState>;

function withoutCaches(state: RootState | undefined) {
  const paths = customersFamilies.map((api) => api.reducerPath);
  return Object.fromEntries(
    Object.entries(state ?? {}).filter(([path]) => !paths.includes(path)),
  ) as typeof state;
}

type Dispatch = ThunkDispatch<RootState, unknown, UnknownAction>;

/** What all request caches have to hear of. Requests under way and timers only end with their reset. */
const passToFamilies: Middleware<object, RootState, Dispatch> = (store) => (next) => (action) => {
  const result = next(action);
  for (const { util, tagTypes } of customersFamilies) {
    if (customerLeft.match(action)) store.dispatch(util.resetApiState());
    if (!readAnew.match(action)) continue;
    const tags = ownTags(tagTypes, action.payload);
    if (tags.length > 0) store.dispatch(util.invalidateTags(tags as never[]));
  }
  return result;
};
