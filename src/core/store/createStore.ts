import {
  configureStore,
  createDynamicMiddleware,
  type Middleware,
  type MiddlewareAPI,
  type Reducer,
  type ThunkAction,
  type ThunkDispatch,
  type UnknownAction,
} from '@reduxjs/toolkit';
import type { ApiMiddlewareState } from '@reduxjs/toolkit/query/react';
import { customerLeft } from './customerLeft';
import { hasMorePages, QUIETLY, withQuietReads } from './quietReads';
import { readAnew, readAnewQuietly, type Tags } from './readAnew';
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
  for (const family of customersFamilies) {
    const { util, tagTypes } = family;
    if (customerLeft.match(action)) store.dispatch(util.resetApiState());
    const isQuiet = readAnewQuietly.match(action);
    if (!isQuiet && !readAnew.match(action)) continue;
    const tags = action.payload.filter((tag) =>
      tagTypes.includes(typeof tag === 'string' ? tag : tag.type),
    );
    if (tags.length === 0) continue;
    if (isQuiet) renewQuietly(family, tags, store);
    else store.dispatch(util.invalidateTags(tags as never[]));
  }
  return result;
};

type Read = (
  args: unknown,
  options: object,
) => ThunkAction<PromiseLike<unknown>, RootState, unknown, UnknownAction>;
const ANEW = { subscribe: false, forceRefetch: true, ...QUIETLY };

/** What no screen shows is forgotten, and read when one does; unless a flow is reading it just now, which would be cut off. */
function renewQuietly(
  { util, endpoints, internalActions }: ApiFamily,
  tags: Tags,
  store: MiddlewareAPI<Dispatch, RootState>,
) {
  const uses = store.dispatch(util.getMiddlewareState());
  const state = store.getState() as never;
  const entries = new Map(util.selectAllQueryEntries(state).map((one) => [one.queryCacheKey, one]));
  for (const read of util.selectInvalidatedBy(state, tags as never[])) {
    const { queryCacheKey, endpointName, originalArgs } = read;
    const { initiate } = (endpoints as Record<string, { initiate: Read }>)[endpointName] ?? {};
    const { status, data } = entries.get(queryCacheKey) ?? {};
    if (!uses?.getSubscriptionCount(queryCacheKey)) {
      if (status === 'pending') continue;
      store.dispatch(internalActions.removeQueryResult({ queryCacheKey } as never));
    } else if (initiate && !hasMorePages(data)) {
      const readAgain = () => {
        if (uses.getSubscriptionCount(queryCacheKey)) store.dispatch(initiate(originalArgs, ANEW));
      };
      // What is being read for so long may have been looked up too early.
      if (status === 'pending') {
        void store.dispatch(initiate(originalArgs, { subscribe: false })).then(readAgain);
      } else readAgain();
    }
  }
}
