/*
 * Tests the choice of screens and the handling of a press. The first table calls
 * getCashControlTarget directly with made-up customers. The other tests go through press, which
 * renders useCashControlNavigation with a new store, chosen flags and mocked navigation and
 * dialogs, then presses one item. They read the outcome from the shared mocks navigate and
 * showDialog, which are emptied before each test but keep adding up over several presses within
 * one.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ContextType, PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { type SpeedBump, SpeedBumpDialogContext } from '@/core/dialogs/useSpeedBumpDialog';
import { FlagClientContext, flagClient } from '@/core/flags/flagClient';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import {
  type BankingFlagsAvailability,
  getAllBankingAvailabilityFlagsWithStatus,
} from '@/domain/banking/availability/availabilityFlags';
import { BANKING_FEATURE_AVAILABLE } from '@/domain/banking/availability/availabilityStatuses';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { type CustomerSituation, getCashControlTarget } from './getCashControlTarget';
import { cardSwitchingSeenKey, useCashControlNavigation } from './useCashControlNavigation';

// Gives a different value on each call, which the test of separate transfers relies on; a constant
// here would make its two keys equal.
jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

/**
 * With every flag false and nothing promoted, each item with an introduction opens it. The other
 * customers are spread from this one, so a new field of CustomerSituation needs its value here
 * first.
 */
const NEWCOMER: CustomerSituation = {
  isPlusUser: false,
  canSendToPeople: false,
  hasExperimentalFlowToPeople: false,
  isGlobalTransferOnboarded: false,
  isBillPayCTASeen: false,
  isCardSwitchingSeen: false,
  isPromoted: () => false,
};
/**
 * The experimental flow stays false as in NEWCOMER; it would make no difference, since
 * canSendToPeople is looked at first.
 */
const OLD_HAND: CustomerSituation = {
  ...NEWCOMER,
  isPlusUser: true,
  canSendToPeople: true,
  isGlobalTransferOnboarded: true,
  isBillPayCTASeen: true,
  isCardSwitchingSeen: true,
};

// The columns are the item, then the screens for NEWCOMER, for OLD_HAND and for OLD_HAND with that
// item promoted. Where the last two are the same, as for 'rdc-deposit-check', the item takes no
// notice of promotions.
test.each<[CashControlItemId, string, string, string]>([
  [
    'vantu-to-vantu-transfer',
    'VantuToVantuLanding',
    'VantuToVantuRecipientSearch',
    'VantuToVantuRecipientSearch',
  ],
  [
    'global-transfer-item',
    'GlobalTransferFTUXScreen',
    'GlobalTransferCountrySelectScreen',
    'GlobalTransferFTUXScreen',
  ],
  ['bill-pay', 'BillPayLanding', 'BillPay', 'BillPayLanding'],
  ['payment-switch', 'CardSwitcherInterstitial', 'Knot', 'CardSwitcherInterstitial'],
  ['rdc-deposit-check', 'CheckDepositCrossSellInterstitial', 'CheckDepositV2', 'CheckDepositV2'],
])('%s opens %s at first, then %s, and %s when promoted', (id, first, later, promoted) => {
  // Element 0 of a target is the navigator and element 1 holds the screen. The optional chaining
  // is for items without a target.
  const screenFor = (customer: CustomerSituation) => getCashControlTarget(id, customer)?.[1].screen;
  expect([
    screenFor(NEWCOMER),
    screenFor(OLD_HAND),
    screenFor({ ...OLD_HAND, isPromoted: (promotedId) => promotedId === id }),
  ]).toEqual([first, later, promoted]);
});

const navigate = jest.fn();
const showDialog = jest.fn<void, [SpeedBump]>();

/**
 * The changes are laid over a set in which every feature is available, so a test names only the
 * statuses it cares about.
 */
type Situation = { changes?: Partial<BankingFlagsAvailability>; isMovingMoneyStopped?: boolean };

/**
 * Renders the hook anew and presses one item, resolving when the handler has finished. Callers can
 * therefore check the mocks straight after awaiting it.
 */
async function press(id: CashControlItemId, situation: Situation = {}) {
  const { changes, isMovingMoneyStopped = false } = situation;
  const client: ContextType<typeof FlagClientContext> = {
    ...flagClient,
    // The flags stay fixed during a test, so there is nothing to subscribe to, but callers still
    // get a function to unsubscribe with.
    subscribe: () => () => {},
    // Only the emergency switch is controlled by the test; any other flag falls back to the
    // default its reader passes in.
    variation: <T,>(key: string, defaultValue: T) =>
      key === 'money-movement-ui-features-disabled' ? (isMovingMoneyStopped as T) : defaultValue,
  };
  const store = createStore();
  // The same store goes to vantuStore and to the Provider, so both ways of reaching it see one
  // state.
  vantuStore.setStore(store);
  const handleBeforeAction = jest.fn();
  const bankingFlagsAvailability = {
    ...getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_AVAILABLE),
    ...changes,
  };
  const { result } = await renderHook(
    () => useCashControlNavigation({ bankingFlagsAvailability, handleBeforeAction }),
    {
      wrapper: ({ children }: PropsWithChildren) => (
        <Provider store={store}>
          <FlagClientContext value={client}>
            <SpeedBumpDialogContext value={{ showDialog }}>
              <NavigationContext value={{ navigate } as unknown as NavigationProp<ParamListBase>}>
                {children}
              </NavigationContext>
            </SpeedBumpDialogContext>
          </FlagClientContext>
        </Provider>
      ),
    },
  );
  // The handler is async, so act is awaited to let its promise and the updates that follow settle.
  await act(() => result.current.handleCashControlNavigation(id));
  // Checked here so that it holds for every press in these tests, also for those that end in a
  // dialog or in nothing.
  expect(handleBeforeAction).toHaveBeenCalledTimes(1);
}

beforeEach(() => jest.clearAllMocks());

test('each press starts a transfer of its own', async () => {
  await press('add-money');
  await press('add-money');
  // Each recorded call is checked for its target first, then reduced to its key. Two presses give
  // two keys, and a set of size 2 shows that they differ.
  const keys = navigate.mock.calls.map(([stack, { screen, params }]) => {
    expect([stack, screen, params.transferType]).toEqual([
      'MoveMoney',
      'AddMoney',
      'debit-card-to-pocket',
    ]);
    return params.idempotencyKey;
  });
  expect(new Set(keys).size).toBe(2);
});

// The last column is the expected dialog header; undefined means that the press must stay silent.
// The last row has two reasons at once and expects the one about age, which pins the order of
// checks in the handler.
test.each<[string, CashControlItemId, Situation, RegExp | undefined]>([
  ['hidden', 'mail-a-check', { changes: { MAIL_A_CHECK: 'UNDISCOVERABLE' } }, undefined],
  [
    'out of service',
    'mail-a-check',
    { changes: { MAIL_A_CHECK: 'VENDOR_SERVICE_OUTAGE' } },
    /“Mail a check” is unavailable/,
  ],
  [
    'stopped with all that moves money',
    'transfer-money',
    { isMovingMoneyStopped: true },
    /“Transfer money” is unavailable/,
  ],
  [
    'not for minors, whatever else is stopped',
    'global-transfer-item',
    { changes: { GLOBAL_TRANSFER: 'USER_UNDER_AGE' }, isMovingMoneyStopped: true },
    /18/,
  ],
])('an item that is %s doesn’t open', async (_, id, situation, header) => {
  await press(id, situation);
  expect(navigate).not.toHaveBeenCalled();
  expect(showDialog).toHaveBeenCalledTimes(header ? 1 : 0);
  if (header) expect(showDialog.mock.calls[0]?.[0].header).toMatch(header);
});

test('a missing phone number can be added from the dialog', async () => {
  await press('global-transfer-item', {
    changes: { GLOBAL_TRANSFER: 'USER_PHONE_NUMBER_MISSING' },
  });
  expect(navigate).not.toHaveBeenCalled();
  // showDialog is a mock and draws nothing, so the button's handler is called by hand. Were it
  // absent, the optional call would do nothing and the next expectation would fail.
  showDialog.mock.calls[0]?.[0].primaryButton.onPress?.();
  expect(navigate).toHaveBeenCalledWith('Profile', { screen: 'ProfileDetails' });
});

test('the introduction to card switching is remembered', async () => {
  await press('payment-switch');
  expect(navigate).toHaveBeenCalledWith('CardSwitcher', { screen: 'CardSwitcherInterstitial' });
  // The mark is a time in milliseconds kept as text. As long as nothing is stored, null turns into
  // 0 and fails the check, so waitFor tries again.
  await waitFor(async () =>
    expect(Number(await getItemFromAsyncStorage(cardSwitchingSeenKey('')))).toBeGreaterThan(0),
  );
});
