/*
 * Runs the real ledger endpoint on a real store against a faked fetch, to pin how the list grows
 * and what a fresh read leaves of it. The fake serves one entry a page, newest first, and uses an
 * entry's id as the cursor that leads past it.
 */
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { createStore } from '@/core/store/createStore';
import { readAnew } from '@/core/store/readAnew';
import { vantuStore } from '@/core/store/vantuStore';
import { pointsLedgerApi } from './pointsLedgerApi';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

test('the list grows by pages up to the last one, and read anew it begins with what is new', async () => {
  const ledger = ['c', 'b', 'a'];
  const asked: (string | null)[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const cursor = new URL((input as Request).url).searchParams.get('cursor');
    asked.push(cursor);
    // After cursor 'c' at index 0 comes index 1, 'b'. The last entry, index 2, gets a null cursor.
    const index = cursor ? ledger.indexOf(cursor) + 1 : 0;
    const next_cursor = index < ledger.length - 1 ? ledger[index] : null;
    return Response.json({ entries: [{ entry_id: ledger[index] }], next_cursor });
  });
  const store = createStore();
  vantuStore.setStore(store);
  const { initiate, select } = pointsLedgerApi.endpoints.getPointsLedgerEntries;
  const args = { userId: 'me' };
  const shown = () =>
    select(args)(store.getState())
      .data?.pages.flatMap(({ entries }) => entries)
      .map(({ entry_id }) => entry_id);

  await store.dispatch(initiate(args));
  // Three steps forward for two remaining pages: the third finds no next page and sends nothing,
  // so only three requests are recorded.
  for (const _ of ledger) await store.dispatch(initiate(args, { direction: 'forward' }));
  expect(shown()).toEqual(['c', 'b', 'a']);
  expect(asked).toEqual([null, 'c', 'b']);

  ledger.unshift('d');
  store.dispatch(readAnew([HALDEN_REWARDS_CAMPAIGNS_TAG]));
  await Promise.all(store.dispatch(pointsLedgerApi.util.getRunningQueriesThunk()));
  expect(shown()).toEqual(['d']);
});
