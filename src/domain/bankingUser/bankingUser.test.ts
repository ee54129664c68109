import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import {
  selectFeatureUserCanRefer,
  selectUserEnabledAndOnboardedForVantuToVantuSend,
  selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend,
} from './bankingFeatureSelectors';
import { selectBankingUserHasCompletedDirectDepositSetup } from './bankingUserSelectors';
import { bankingUsersApi } from './bankingUsersApi';
import type { BankingUser } from './endpoints';
import type { BankingUserFeatures } from './featureKeys';

const { upsertQueryData, updateQueryData } = bankingUsersApi.util;

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

async function open(features: BankingUserFeatures, user: Partial<BankingUser> = {}) {
  const store = createStore();
  store.dispatch(updateUserId('me'));
  await store.dispatch(upsertQueryData('getUserUserIdFeatures', { userId: 'me' }, features));
  const record: BankingUser = {
    role: 'BANKING_COMPLETE',
    is_direct_deposit_setup_completed: false,
    ...user,
  };
  await store.dispatch(upsertQueryData('getBankingUsersUserId', { userId: 'me' }, record));
  return store;
}

test.each([
  ['AVAILABLE', true],
  ['available', false],
  ['UNAVAILABLE', false],
  [undefined, false],
])('a switch that says %s', async (user_can_refer, isOn) =>
  expect(selectFeatureUserCanRefer((await open({ user_can_refer })).getState())).toBe(isOn),
);

test('paying friends takes the permission and the introduction to it', async () => {
  const allowed = {
    user_can_send_vantu_to_vantu: 'AVAILABLE',
    user_can_send_vantu_to_vantu_external: 'AVAILABLE',
  };
  const answers = async (features: BankingUserFeatures, isIntroduced: boolean) => {
    const store = await open(features, {
      is_vantu_to_vantu_onboarding_completed: isIntroduced,
      is_vantu_to_vantu_external_onboarding_completed: isIntroduced,
    });
    return [
      selectUserEnabledAndOnboardedForVantuToVantuSend(store.getState()),
      selectUserEnabledAndOnboardingIncompleteForVantuToVantuExternalSend(store.getState()),
    ];
  };
  expect(await answers(allowed, true)).toEqual([true, false]);
  expect(await answers(allowed, false)).toEqual([false, true]);
  expect(await answers({}, true)).toEqual([false, false]);
});

test('direct deposit just set up counts before the record is read again', async () => {
  const store = await open({});
  const isDone = () => selectBankingUserHasCompletedDirectDepositSetup(store.getState());
  expect(isDone()).toBe(false);
  store.dispatch(
    updateQueryData('getBankingUsersUserId', { userId: 'me' }, (user) => {
      user.is_direct_deposit_setup_completed = true;
    }),
  );
  expect(isDone()).toBe(true);
});
