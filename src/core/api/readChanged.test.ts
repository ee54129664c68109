import { createApi, fakeBaseQuery } from '@reduxjs/toolkit/query/react';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { createStore, joinApiFamily } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import {
  BANKING_ACTIVITY_CACHE_TAG as ACTIVITY,
  BANKING_CARDS_CACHE_TAG as CARDS,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG as POCKETS,
  BANKING_USER_CACHE_TAG as USER,
} from './constants/generalConstants';
import { keepingLists, readChanged, readOnElsewhere } from './readChanged';
import { renewOldReads } from './renewReads';

let tell: (name: string) => unknown;
let asked: string[];
let isDown = false;
const ask = (name: string) => {
  asked.push(name);
  return isDown ? { error: 'no answer' } : { data: tell(name) };
};
const bankApi = createApi({
  reducerPath: 'bank',
  baseQuery: fakeBaseQuery(),
  tagTypes: [POCKETS, ACTIVITY, CARDS, USER],
  endpoints: (build) => ({
    balance: build.query<unknown, void>({
      queryFn: () => ask('balance'),
      providesTags: [POCKETS],
    }),
    activity: build.infiniteQuery<unknown, void, number>({
      infiniteQueryOptions: {
        initialPageParam: 1,
        getNextPageParam: (_page, pages) => pages.length + 1,
      },
      queryFn: ({ pageParam }) => ask(`page ${pageParam}`),
      providesTags: [ACTIVITY],
    }),
    loan: build.query<unknown, void>({ queryFn: () => ask('loan'), providesTags: [POCKETS] }),
    card: build.query<unknown, void>({ queryFn: () => ask('card'), providesTags: [CARDS] }),
    user: build.query<unknown, void>({ queryFn: () => ask('user'), providesTags: [USER] }),
  }),
});
joinApiFamily(bankApi, { tagTypes: [POCKETS, ACTIVITY, CARDS, USER] });
const { balance, activity, loan, card, user } = bankApi.endpoints;

let store: ReturnType<typeof createStore>;
const shownBalance = () => balance.select()(store.getState() as never).data;
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  store = createStore();
  tell = () => 'as before';
  asked = [];
  for (const { initiate } of [balance, loan, card, user]) await store.dispatch(initiate() as never);
  await pass(1000);
  asked = [];
});
afterEach(async () => {
  store.dispatch(customerLeft());
  // What is read on ends by itself.
  await pass(30_000);
  jest.useRealTimers();
});

/** A payment that shows in the balance so much later, or in what else the bank tells. */
async function pay(lateMs: number | Record<string, number>) {
  const paidAt = Date.now();
  const late = typeof lateMs === 'number' ? { balance: lateMs } : lateMs;
  const hasPosted = (name: string) => Date.now() >= paidAt + (late[name] ?? Infinity);
  tell = (name) => (hasPosted(name) ? `${name} after it` : 'as before');
  await pass(10);
  void readChanged(store.dispatch, [POCKETS, USER], { since: paidAt });
  await pass(0);
}

test('of two payments in a row the second shows, too, though the first does just before', async () => {
  const paidAt = Date.now() + 10;
  const pause = 6500;
  await pay(8000);
  tell = () => [0, pause].filter((at) => Date.now() >= paidAt + at + 8000).length;
  await pass(pause);
  void readChanged(store.dispatch, [POCKETS, USER], { since: Date.now() });
  await pass(11_000);
  expect(shownBalance()).toBe(2);
});

test('a payment that is made right after it was refused for a new price shows, too', async () => {
  tell = () => 'a new price';
  void readChanged(store.dispatch, [POCKETS], { since: Date.now() });
  await pass(1500);
  const sentAt = Date.now();
  tell = () => (Date.now() < sentAt + 3000 ? 'a new price' : 'balance after it');
  await pass(500);
  void readChanged(store.dispatch, [POCKETS], { sentAt });
  await pass(11_000);
  expect(shownBalance()).toBe('balance after it');
});

const countReads = (name: string) => asked.filter((one) => one === name).length;

test.each<[string, number, { isRightAfter: number; ofBalance: number; ofUser: number }]>([
  ['a quick bank', 0, { isRightAfter: 10, ofBalance: 2, ofUser: 2 }],
  ['one that posts two seconds later', 2000, { isRightAfter: 5000, ofBalance: 4, ofUser: 4 }],
  ['one that takes eight seconds', 8000, { isRightAfter: 11_000, ofBalance: 5, ofUser: 5 }],
])('what a payment has changed is read until it shows: %s', async (_, late, expected) => {
  await pay(late);
  await pass(expected.isRightAfter);
  expect(shownBalance()).toBe('balance after it');
  await pass(60_000);
  expect(countReads('balance')).toBe(expected.ofBalance);
  // What seldom changes is done with the rest.
  expect(countReads('user')).toBe(expected.ofUser);
  expect(countReads('card')).toBe(0);
});

test.each<[string, Record<string, number>]>([
  ['a balance', { balance: 8000, 'page 1': 0 }],
  ['activity', { balance: 0, 'page 1': 8000 }],
  ['another account', { balance: 0, loan: 2000 }],
  ['what seldom changes', { balance: 0, user: 2000 }],
])('%s that follows later than what is beside it shows, too', async (_, late) => {
  await store.dispatch(activity.initiate());
  await pay(late);
  await pass(11_000);
  const shown = JSON.stringify(store.getState());
  for (const name of Object.keys(late)) expect(shown).toContain(`${name} after it`);
});

test('whoever reads on in a list meanwhile sees the balance follow all the same', async () => {
  await store.dispatch(activity.initiate());
  await pay(8000);
  await pass(2000);
  await store.dispatch(activity.initiate(undefined, { direction: 'forward' }));
  await pass(9000);
  expect(shownBalance()).toBe('balance after it');
});

test('a list that the customer has read on in is read again once, when the bank has followed', async () => {
  await store.dispatch(activity.initiate());
  await store.dispatch(activity.initiate(undefined, { direction: 'forward' }));
  await pass(10);
  await pay({ balance: 2000, 'page 1': 2000 });
  const before = countReads('page 2');
  await pass(60_000);
  expect(countReads('page 2')).toBe(before + 1);
});

test('such a list shows what the bank lists long after it has changed the balance', async () => {
  await store.dispatch(activity.initiate());
  await store.dispatch(activity.initiate(undefined, { direction: 'forward' }));
  await pass(10);
  await pay({ balance: 2000, 'page 1': 12_000 });
  await pass(26_000);
  expect(JSON.stringify(store.getState())).toContain('page 1 after it');
});

test.each([
  ['at once', 0, 2],
  ['when it hears how that has ended', 1200, 3],
])(
  'the flow that names the same as its endpoint %s has little read twice',
  async (_, ms, times) => {
    await pay(0);
    await pass(ms);
    void readChanged(store.dispatch, [POCKETS, CARDS]);
    await pass(60_000);
    expect(countReads('balance')).toBe(times);
    expect(asked).toContain('card');
  },
);

test('who reloads the page right after a payment, or made it in another tab, sees it here, too', async () => {
  void readChanged(store.dispatch, [CARDS], { since: Date.now() });
  await pass(1000);
  const paidAt = Date.now();
  tell = () => (Date.now() < paidAt + 2000 ? 'as before' : 'balance after it');
  const touched = JSON.stringify({ tags: [POCKETS], at: paidAt });
  await setItemInAsyncStorage('READ_ON_AFTER_RELOAD', touched);
  void readOnElsewhere(store.dispatch);
  await pass(5000);
  expect(shownBalance()).toBe('balance after it');
});

test('who turns back to the tab where they paid has nothing more read', async () => {
  await pay(0);
  await pass(5000);
  asked = [];
  void readOnElsewhere(store.dispatch);
  await pass(60_000);
  expect(asked).toEqual([]);
});

test('who has no network just then sees it once there is one again', async () => {
  await pay(2000);
  isDown = true;
  await pass(27_000);
  isDown = false;
  void store.dispatch(renewOldReads());
  await pass(10);
  expect(shownBalance()).toBe('balance after it');
});

test('nothing is read for the next customer', async () => {
  await pay(8000);
  store.dispatch(customerLeft());
  await store.dispatch(balance.initiate());
  asked = [];
  await pass(60_000);
  expect(asked).toEqual([]);
});

test('a command that never ends doesn’t keep lists from being read again for good', async () => {
  void keepingLists(() => new Promise(() => {}));
  void readChanged(store.dispatch, [CARDS], { since: Date.now() });
  await pass(0);
  asked = [];
  await pass(60_000);
  expect(asked).toEqual([]);
  await pass(120_000);
  expect(asked).toContain('card');
});
