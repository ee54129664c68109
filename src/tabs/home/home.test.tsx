/*
 * Tests what home shows and asks for, depending on the products a customer has. The first test
 * feeds enrollments straight into a store and reads the card hook's result. The others draw a part
 * of home through `showOnHome` with every request refused, then look at the sequencer's state or
 * at the addresses that were asked for.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { selectActiveModule } from '@/core/sequencer/uiSequencerSlice';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { useDiscoverMoreItems } from './cards/discoverMore/useDiscoverMoreItems';
import { answerWith, showOnHome, storeOfCustomer } from './homeForTests';
import { useGetHomeScreenVisibleCards } from './page/useGetHomeScreenVisibleCards';
import { SequencedModules } from './sequence/SequencedModules';
import { useCheckDepositTask } from './tasks/builders/useCheckDepositTask';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/signIn/useIsUserSignedIn', () => ({ useIsUserSignedIn: () => true }));

const ON = { id: 'x', display_status: 'ON' };
const OFF = { id: 'x', display_status: 'OFF' };

// A paid-off loan (`OFF`) keeps its card while it stands alone, but loses it beside checking or
// crypto. A loan that is `ON` is shown even beside checking.
test.each<[string, Partial<Record<EnrollmentKey, typeof ON>>, boolean]>([
  ['no loan', { vantu_banking: ON }, false],
  ['paid-off loans only', { vantu_pos_loan: OFF }, true],
  ['paid-off loans and checking', { vantu_pos_loan: OFF, vantu_banking: ON }, false],
  ['paid-off loans and crypto', { vantu_pos_loan: OFF, vantu_crypto: ON }, false],
  ['a loan and checking', { vantu_pos_loan: ON, vantu_banking: ON }, true],
])('the loans card of a customer with %s', async (_, enrollments, expected) => {
  const store = createStore();
  store.dispatch(updateSession({ enrollments } as Session));
  const { result } = await renderHook(useGetHomeScreenVisibleCards, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  expect(result.current.showPosLoanCard).toBe(expected);
});

test('for a customer with nothing to be told, every turn is handed on', async () => {
  // Microtasks and `nextTick` stay real so that promises can resolve while `settle` moves the
  // faked timers on.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  answerWith({});
  const store = storeOfCustomer();
  await showOnHome(SequencedModules, store);
  // Undefined means that no module still holds the turn on `Balance`, so none of them has blocked
  // those after it.
  expect(selectActiveModule('Balance')(store.getState())).toBeUndefined();
});

function TasksAndOffers() {
  useCheckDepositTask();
  useDiscoverMoreItems();
  return null;
}

test('the banking service isn’t asked about someone without a checking account', async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // With no replies given, each request gets a 403, but its address is recorded before that.
  const asked = answerWith({});
  await showOnHome(TasksAndOffers, storeOfCustomer({ tamlo_wireless: 'ON' }));
  const paths = asked.map(({ pathname }) => pathname);
  expect(paths).not.toContainEqual(expect.stringMatching(/banking\/users\/me$/));
});
