import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { useStringFlag } from '@/core/flags/stringFlags';
import { config } from '@/core/settings/config';
import { answerWith, type Products, settle, storeOfCustomer } from '@/tabs/home/homeForTests';
import { useHideDebitRewardsExperiment } from './useHideDebitRewardsExperiment';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/flags/stringFlags', () => ({ useStringFlag: jest.fn() }));

const RELEASE = config.DEBIT_REWARDS_EXPERIMENT_RELEASE;
const LATER = new Date(Date.parse(RELEASE) + 1).toISOString();
const TESTED = 'variation_test';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each<[string, { opened?: string; seen?: string; variant?: string; products?: Products }]>([
  ['hides them', { opened: LATER, variant: TESTED }],
  ['shows them to the group that is compared', { opened: LATER, variant: 'control' }],
  ['leaves accounts alone that were there before', { opened: RELEASE, variant: TESTED }],
  ['leaves those alone who came for them', { opened: LATER, seen: 'true', variant: TESTED }],
  ['leaves those alone who have no account', { opened: LATER, variant: TESTED, products: {} }],
])('the experiment with cash back %s', async (name, { opened, seen, variant, products }) => {
  await AsyncStorage.clear();
  if (seen) await AsyncStorage.setItem('me:SEEN_DDA_CROSS_SELL_ENTRY_POINT', seen);
  answerWith({ '/users/me': { account_open_date: opened } });
  jest.mocked(useStringFlag).mockReturnValue(variant ?? '');
  const store = storeOfCustomer(products);
  const { result } = await renderHook(() => useHideDebitRewardsExperiment(), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await settle();
  expect(result.current.shouldHideRewardsForExperiment).toBe(name === 'hides them');
  // Whoever is asked for the flag counts as part of the experiment.
  const skip = !result.current.isEligibleForExperiment;
  expect(useStringFlag).toHaveBeenLastCalledWith('user-can-view-debit-rewards', { skip });
  expect(skip).toBe(!['hides', 'shows'].includes(name.split(' ')[0] ?? ''));
});
