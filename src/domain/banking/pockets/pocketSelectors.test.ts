import { profileQueries } from '@/core/profile/profileQueries';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { bankingPocketsApi } from '../bankingPocketsApi';
import type { BankingPocket } from '../endpoints';
import {
  selectAllPockets,
  selectDefaultSavePocket,
  selectPocket,
  selectPocketsAvailableBalance,
} from './pocketSelectors';
import { selectIsCanDeleteGoal, selectIsGoalDeletable } from './pocketSettingsSelectors';
import {
  selectDefaultSavingsPockets,
  selectPocketsForAccountNumberDisplay,
  selectSavingsGoals,
  selectSavingsPocketsAvailableBalance,
  selectUserCreatedOrSharedSavingsPockets,
} from './savingsSelectors';

const member = (first_name: string, relation: 'OWNER' | 'MEMBER') => ({
  user_id: first_name,
  first_name,
  last_name: 'Ruiz',
  preferred_name: first_name,
  relation,
});

const pocket = (pocket_id: string, rest: Partial<BankingPocket> = {}): BankingPocket => ({
  pocket_id,
  name: pocket_id,
  type: 'Saving',
  is_default: false,
  balance: 0.1,
  available_balance: 0.1,
  context_user_relation: 'OWNER',
  members: [member('Ana', 'OWNER')],
  active_features: [],
  ...rest,
});

const shared: Partial<BankingPocket> = {
  context_user_relation: 'MEMBER',
  members: [member('Luis', 'OWNER')],
};
const pockets = [
  pocket('Trip'),
  pocket('Savings', { is_default: true }),
  pocket('Theirs', { is_default: true, ...shared }),
  pocket('Bike', shared),
  pocket('Partner', { type: 'OrrinSave' }),
  pocket('Paycheck', { type: 'PayAutosave' }),
  pocket('By itself', { type: 'Autosave' }),
  pocket('Main', { type: 'Spending', is_default: true }),
  pocket('Credit line', { type: 'Borrowing', available_balance: 500 }),
];

/** A store as a customer's that has these pockets. */
async function open(list = pockets) {
  const store = createStore();
  store.dispatch(updateUserId('me'));
  await store.dispatch(
    bankingPocketsApi.util.upsertQueryData('getBankingPockets', { userId: 'me' }, list),
  );
  return store;
}

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

test('each list of savings holds its pockets, in its order', async () => {
  const state = (await open()).getState();
  const names = (list: BankingPocket[]) => list.map(({ name }) => name);
  expect(names(selectDefaultSavingsPockets('me')(state))).toEqual([
    'Ana’s Savings',
    'Luis’ Theirs',
    'Paycheck',
    'Partner',
    'By itself',
  ]);
  expect(names(selectSavingsGoals('me')(state))).toEqual(['Bike', 'Trip']);
  expect(names(selectUserCreatedOrSharedSavingsPockets('me')(state))).toEqual([
    'Bike',
    'Luis’ Theirs',
    'Trip',
  ]);
  expect(names(selectPocketsForAccountNumberDisplay('me')(state))).toEqual([
    'Checking',
    'Ana’s Savings',
    'Trip',
  ]);
  expect(selectSavingsPocketsAvailableBalance('me')(state)).toBe(0.7);
  expect(selectPocketsAvailableBalance('me')(state)).toBe(0.8);
});

test('the own savings carry the profile’s name once the account is switched to it', async () => {
  const store = await open();
  const name = () => selectDefaultSavePocket('me')(store.getState())?.name;
  await store.dispatch(
    profileQueries.util.upsertQueryData('getProfileUser', undefined, {
      first_name: 'Ana',
      preferred_name: 'Annie',
      last_name: 'Ruiz',
      email: '',
      phone_number: '',
      pii_update_status: 'OPEN',
    }),
  );
  expect(name()).toBe('Ana’s Savings');

  await store.dispatch(
    bankingUsersApi.util.upsertQueryData(
      'getUserUserIdFeatures',
      { userId: 'me' },
      { banking_pocket_use_profile_data_for_pocket_members: 'AVAILABLE' },
    ),
  );
  expect(name()).toBe('Annie’s Savings');
});

test('a list stays the same while nothing it reads changes', async () => {
  const store = await open();
  const before = selectAllPockets('me')(store.getState());
  store.dispatch({ type: 'anything' });
  expect(selectAllPockets('me')(store.getState())).toBe(before);
  expect(selectPocket('me', 'Trip')(store.getState())).toBe(pockets[0]);
});

test.each([
  ['nothing known', undefined, {}, [false, false]],
  ['nothing to do first', [], {}, [false, true]],
  ['something left to do', [true, false], {}, [true, false]],
  ['all done', [true, true], {}, [true, true]],
  ['a goal of someone else', [true], shared, [false, false]],
])('deleting a goal with %s', async (_, met, rest, expected) => {
  const delete_requirements = met && {
    delete_pocket_requirements: met.map((is_met) => ({ name: 'EMPTY', is_met })),
  };
  const state = (await open([pocket('Trip', { delete_requirements, ...rest })])).getState();
  expect([
    selectIsCanDeleteGoal('me', 'Trip')(state),
    selectIsGoalDeletable('me', 'Trip')(state),
  ]).toEqual(expected);
});
