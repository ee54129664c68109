/*
 * Tests the rotation of the savings bulletins and the rate labels of the pocket and goal lists.
 * Each test seeds a real store with pockets through customerWith and wraps the hook or the lists
 * in it. Dates and dismissals go through AsyncStorage, which is emptied before each test together
 * with the reset of the plus flag.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { GoalList } from './GoalList';
import { PocketList } from './PocketList';
import { useGetActiveSaveBulletinId } from './useGetActiveSaveBulletinId';

/**
 * Jest lifts jest.mock above the imports and lets its factory refer to outer variables only if
 * their names begin with mock. The value is read at each call, so a test can change it before
 * rendering.
 */
let mockIsPlusUser = false;
jest.mock('@/domain/bankingUser/useIsPlusUser', () => ({
  useIsPlusUser: () => ({ isPlusUser: mockIsPlusUser }),
}));
// The hooks and lists are rendered without a navigation container, so useNavigation is replaced
// while the rest of the library stays real.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const pocket = (name: string, more: Partial<BankingPocket> = {}): BankingPocket => ({
  pocket_id: name,
  name,
  type: 'Saving',
  is_default: false,
  available_balance: 10,
  balance: 10,
  context_user_relation: 'OWNER',
  members: [],
  active_features: [],
  ...more,
});

async function customerWith(pockets: BankingPocket[]) {
  const store = createStore();
  store.dispatch(updateUserId('me'));
  // Puts the pockets straight into the query cache, so that selectors find them without a request.
  // The userId here has to match the one dispatched above.
  await store.dispatch(
    bankingPocketsApi.util.upsertQueryData('getBankingPockets', { userId: 'me' }, pockets),
  );
  return ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
}

const viewFirst = (daysAgo: number) =>
  setItemInAsyncStorage(
    'me:SAVE_BULLETIN_FIRST_VIEWED_DATE',
    String(Date.now() - daysAgo * DAY_IN_MS),
  );

beforeEach(async () => {
  mockIsPlusUser = false;
  await AsyncStorage.clear();
});

// Five days make one turn: 4 days give index 0, 5 give 1, 10 give 2, and 15 give 3, which wraps
// round to 0. The undefined row is a first visit, where the hook stores the date itself.
test.each([
  [undefined, 'direct-deposit'],
  [4, 'direct-deposit'],
  [5, 'savings-goal'],
  [10, 'pay-autosave'],
  [15, 'direct-deposit'],
])('first seen %s days ago, the bulletins have come to %s', async (daysAgo, expected) => {
  if (daysAgo !== undefined) await viewFirst(daysAgo);
  const { result } = await renderHook(useGetActiveSaveBulletinId, {
    wrapper: await customerWith([]),
  });
  await waitFor(() => expect(result.current).toBe(expected));
});

test('a bulletin that was put away gives its turn to the next', async () => {
  await viewFirst(6);
  const { result } = await renderHook(useGetActiveSaveBulletinId, {
    wrapper: await customerWith([]),
  });
  await waitFor(() => expect(result.current).toBe('savings-goal'));
  // Six days give index 1. Once the goal is put away two bulletins are left, and index 1 of those
  // is the autosave one.
  await act(() => setItemInAsyncStorage('me:SAVE_BULLETIN_SET_GOAL_DISMISSED', 'true'));
  await waitFor(() => expect(result.current).toBe('pay-autosave'));
});

test('a customer who does it all already sees no bulletin, and none counts as seen', async () => {
  mockIsPlusUser = true;
  const { result } = await renderHook(useGetActiveSaveBulletinId, {
    wrapper: await customerWith([pocket('Bike'), pocket('Pay', { type: 'PayAutosave' })]),
  });
  // Lets pending storage reads and effects finish, so that the checks below would catch a late
  // write of the first-viewed date.
  await act(async () => {});
  expect(result.current).toBeUndefined();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

// Equal rates appear once for the list and different ones once per pocket. A split rate on one
// pocket replaces the numbers of both.
test.each([
  ['the same', [{ interest_rate: 3 }, { interest_rate: 3 }], ['3.00% APY']],
  ['different', [{ interest_rate: 3 }, { interest_rate: 1 }], ['3.00% APY', '1.00% APY']],
  ['split', [{ interest_rate: 3, split_interest_rate: 1 }, { interest_rate: 2 }], ['Split APY']],
  ['nothing', [{}, {}], []],
])('the rates of pockets that earn %s', async (_, [one, other], expected) => {
  const Customer = await customerWith([pocket('Bike', one), pocket('Car', other)]);
  await renderInKit(
    <Customer>
      <PocketList />
      <GoalList />
    </Customer>,
  );
  // Uses queryAll because getAll throws when nothing matches, and the last row expects an empty
  // list.
  expect(screen.queryAllByText(/APY/).map(({ props }) => props.children)).toEqual(expected);
});
