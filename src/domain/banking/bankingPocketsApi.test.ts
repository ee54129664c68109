/*
 * Runs the pocket endpoints against a real store with fetch replaced, then checks the addresses
 * asked for, the flags left in the store and the data in the cache. The first tests go through
 * read(), which prepares the refresh flags, loads a pocket's activity once and reports both the
 * request and the flags afterwards. The last two work on the list of pockets: which arguments
 * share a cache entry, and how differently shaped records come out alike.
 */
import { createStore } from '@/core/store/createStore';
import { selectForcedUpdateTransactionFlag } from '@/core/store/slices/appSelectors';
import {
  clearForcedUpdateTransactionFlag,
  setForcedUpdateTransactionFlag,
} from '@/core/store/slices/appSlice';
import { bankingPocketsApi } from './bankingPocketsApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

/**
 * The three states differ in the flag for 'checking': false after a read, true after money moved,
 * and no entry at all when the app was just opened. Anything but false forces a refresh, so the
 * last two must ask alike.
 */
async function read(
  use_new_refresh_endpoint: boolean,
  state: 'read before' | 'money moved' | 'app just opened',
  status = 200,
) {
  jest.useFakeTimers();
  const asked: URL[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    asked.push(new URL((input as Request).url));
    return Response.json({ transactions: [] }, { status });
  });
  const store = createStore();
  // The flag of another pocket is there to show that reading 'checking' leaves it alone.
  store.dispatch(setForcedUpdateTransactionFlag({ other: true }));
  // Clearing stores false instead of removing the entry, which is what tells 'read before' from
  // 'app just opened'.
  if (state !== 'app just opened') store.dispatch(clearForcedUpdateTransactionFlag('checking'));
  if (state === 'money moved') store.dispatch(setForcedUpdateTransactionFlag({ checking: true }));
  await store.dispatch(
    bankingPocketsApi.endpoints.getBankingPocketsPocketIdCombinedTransactions.initiate({
      pocketId: 'checking',
      userId: 'me',
      include_pending_rdcs: true,
      use_new_refresh_endpoint,
    }),
  );
  const [url] = asked;
  return {
    request: [
      url?.pathname.split('/pockets/')[1],
      url?.searchParams.get('force_refresh'),
      url?.searchParams.get('pocketId'),
    ],
    flags: selectForcedUpdateTransactionFlag(store.getState()),
  };
}

// The old way says so in force_refresh; the new one leaves that parameter out, hence null, and
// adds /refresh to the path when forced.
test.each([
  [false, 'read before', 'checking/transaction/all', 'false'],
  [false, 'money moved', 'checking/transaction/all', 'true'],
  [false, 'app just opened', 'checking/transaction/all', 'true'],
  [true, 'read before', 'checking/transaction/all', null],
  [true, 'money moved', 'checking/transaction/all/refresh', null],
  [true, 'app just opened', 'checking/transaction/all/refresh', null],
] as const)('new endpoint %s, %s: asks %s', async (isNew, state, path, forced) => {
  const { request, flags } = await read(isNew, state);
  expect(request).toEqual([path, forced, 'checking']);
  expect(flags).toEqual({ other: true, checking: false });
});

// With a 422 the endpoint returns its error before it clears the flag, so the next try is forced
// again.
test('activity that could not be read anew stays marked', async () => {
  const { flags } = await read(true, 'money moved', 422);
  expect(flags).toEqual({ other: true, checking: true });
});

test('a poll for a change shows it to the screens, too', async () => {
  jest.useFakeTimers();
  let pockets: object[] = [];
  // Reads the variable at each call, so assigning new pockets below changes the next reply.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(pockets));
  const { dispatch, getState } = createStore();
  const { initiate, select } = bankingPocketsApi.endpoints.getBankingPockets;
  await dispatch(initiate({ userId: 'me' }));
  pockets = [{ pocket_id: 'new', members: [], active_features: [] }];
  // Without forceRefetch the cached entry would answer and nothing would be sent. An unfiltered of
  // false is dropped from the cache key, so the reply lands in the entry that was made without it.
  await dispatch(initiate({ userId: 'me', unfiltered: false }, { forceRefetch: true }));
  expect(select({ userId: 'me' })(getState()).data).toEqual(pockets);
  // An unfiltered of true has an entry of its own, which nothing here has filled.
  expect(select({ userId: 'me', unfiltered: true })(getState()).data).toBeUndefined();
});

test('what a pocket asks for before it is deleted, and for a credit line, is found in either place', async () => {
  const delete_pocket_requirements = [{ name: 'EMPTY', is_met: true }];
  const payment_summary = { due_status: 'OVERDUE' };
  // The shape that screens get. The record below has the same two values elsewhere, and must come
  // out like this one.
  const within = { delete_requirements: { delete_pocket_requirements }, payment_summary };
  const beside = { delete_pocket_requirements, credit_line: { payment_summary } };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json([within, beside]));
  const { getBankingPockets } = bankingPocketsApi.endpoints;
  const { data } = await createStore().dispatch(getBankingPockets.initiate({ userId: 'me' }));
  // Compared in part, because reading a pocket also fills in empty members and active_features.
  expect(data).toEqual([expect.objectContaining(within), expect.objectContaining(within)]);
});
