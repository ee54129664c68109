/*
 * Runs three of the task builders as hooks against a real store and checks whether each suggests
 * its task. The build helper fills the store and the query cache with one customer's record, sets
 * the flags, renders the hook and waits for it to settle. What isn't in the cache goes to a fake
 * fetch, which answers from the deposits and cards that a test sets before it calls build.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { FlagClientContext } from '@/core/flags/flagClient';
import { profileQueries } from '@/core/profile/profileQueries';
import type { ProfileUser } from '@/core/profile/types';
import type { Session } from '@/core/session/types';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import { type AppStore, createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import type { BankingUser } from '@/domain/bankingUser/endpoints';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';
import { useCheckDepositTask } from './useCheckDepositTask';
import { useGetDirectDepositTask } from './useGetDirectDepositTask';
import { useUpgradeSecureCardTask } from './useUpgradeSecureCardTask';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The builders need no navigator this way, and constant focus keeps the direct deposit queries
  // from being skipped.
  useNavigation: () => ({ navigate: jest.fn() }),
  useIsFocused: () => true,
}));

let store: AppStore;
/**
 * Undefined makes the request for deposits end in a 404, which is not the same as an empty list.
 */
let deposits: { status: string }[] | undefined;
let cards: { card_product_token: string }[] = [];

beforeEach(() => {
  // Date and the two promise helpers stay real; timers move only when build advances them.
  jest.useFakeTimers({ doNotFake: ['Date', 'queueMicrotask', 'nextTick'] });
  deposits = undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { url } = input as Request;
    if (url.includes('check-deposits') && deposits) return Response.json({ data: deposits });
    if (url.includes('/cards')) return Response.json(cards);
    return Response.json({}, { status: 404 });
  });
});
afterEach(async () => {
  // The timers are still fake here, so what the dispatch sets off settles before the real ones
  // return.
  await act(async () => store.dispatch(customerLeft()));
  jest.useRealTimers();
});

/** What a builder gives a checking customer with this record. */
async function build<Result>(
  builder: () => Result,
  userId: string,
  user: Partial<BankingUser>,
  flags: Record<string, unknown> = {},
) {
  // A new store for each row keeps one customer's cached answers from the next. It is also handed
  // to vantuStore, for code that reaches the store without the Provider.
  store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId(userId));
  // This enrollment is what should make the customer count as active in banking, without which
  // direct deposit isn't suggested.
  const enrollments = { vantu_banking: { id: '1', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as unknown as Session));
  const { upsertQueryData } = bankingUsersApi.util;
  // The cache is keyed by the arguments, so they must equal those the hooks pass, here { userId },
  // or the hooks would fetch instead.
  await store.dispatch(
    upsertQueryData(
      'getUserUserIdFeatures',
      { userId },
      {
        rdc: 'AVAILABLE',
        user_can_view_direct_deposit_cta: 'AVAILABLE',
      },
    ),
  );
  // The row's own fields are spread last and so override the defaults.
  await store.dispatch(
    upsertQueryData(
      'getBankingUsersUserId',
      { userId },
      {
        role: 'BANKING_COMPLETE',
        is_direct_deposit_setup_completed: false,
        ...user,
      },
    ),
  );
  const person = { dob: '1990-01-31' } as ProfileUser;
  await store.dispatch(profileQueries.util.upsertQueryData('getProfileUser', undefined, person));
  const client = {
    ...createDefaultsFlagClient(() => {}),
    // Only a missing or null flag falls back to the default; false is kept as given.
    variation: <T,>(key: string, defaultValue: T) => (flags[key] as T) ?? defaultValue,
  };
  const { result } = await renderHook(builder, {
    wrapper: ({ children }: PropsWithChildren) => (
      <FlagClientContext value={client}>
        <Provider store={store}>{children}</Provider>
      </FlagClientContext>
    ),
  });
  // Lets the storage reads and fake responses arrive and render. The returned result is a live
  // reference, so its current value is the settled one.
  await act(() => jest.advanceTimersByTimeAsync(100));
  return result;
}

// Incoming pay matters only under 'fallback'; with 'show' the setup and the employer decide, and
// 'hide' overrules everything.
test.each([
  ['a customer without it', {}, 'show', true],
  ['one who has set it up', { is_direct_deposit_setup_completed: true }, 'show', false],
  ['an employee of Grovane', { partner: 'GROVANE_ASSOCIATE' }, 'show', false],
  ['one whose pay comes in', { is_paycheck_user: true }, 'fallback', false],
  ['one whose pay doesn’t', {}, 'fallback', true],
  ['nobody', {}, 'hide', false],
])('direct deposit is suggested to %s', async (_, user, flag, isShown) => {
  const result = await build(useGetDirectDepositTask, 'me', user, { 'direct-deposit-cta': flag });
  expect(result.current.task !== undefined).toBe(isShown);
});

test.each([
  ['never tried it', undefined, true, null],
  ['only had checks declined', ['DECLINED'], true, null],
  ['had one taken', ['DECLINED', 'APPROVED'], false, 'true'],
])('a check deposit is suggested to who %s', async (who, statuses, isShown, remembered) => {
  // The name of the row is also the user id, so each row has a storage key of its own and no
  // remembered answer leaks into the next.
  deposits = statuses?.map((status) => ({ status }));
  const user = { is_grovane_money_services_customer: true };
  const result = await build(useCheckDepositTask, who, user);
  // While the deposits load the task is already there, so without this check a passing result
  // could be a passing state.
  expect(result.current).toMatchObject({ isLoading: false });
  expect(result.current.task !== undefined).toBe(isShown);
  expect(await getItemFromAsyncStorage(`${who}:USER_HAS_CASHED_CHECK`)).toBe(remembered);
});

test.each([
  ['has the usual card', ['vantu_classic'], true],
  ['has ordered it', ['vantu_classic', 'vantu_builder'], false],
])('the card that builds credit is offered to who %s', async (who, designs, isShown) => {
  // Nothing resets the cards between tests, so each row sets them before it builds.
  cards = designs.map((card_product_token) => ({ card_product_token }));
  const flags = { 'enable-upgrade-to-builder-card': true };
  const result = await build(useUpgradeSecureCardTask, who, {}, flags);
  expect(result.current).toMatchObject({ isLoading: false });
  expect(result.current.task !== undefined).toBe(isShown);
});
