import { fireEvent, screen } from '@testing-library/react-native';
import type { CashAdvanceAccount } from '@/domain/cashAdvance/endpoints';
import { answerWith, showOnHome, storeOfCustomer } from '../../homeForTests';
import { CashAdvanceTuckUnder } from './CashAdvanceTuckUnder';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

type Situation = { account?: Partial<CashAdvanceAccount>; isOffered?: boolean };

const TERMS = {
  unpaid_balance: 0,
  request_fee_percentage: 3,
  request_min_limit: 20,
  request_max_limit: 200,
};
const OFFER = { feature: 'CASH_ADVANCE', availability: { applied_codes: ['FEATURE_AVAILABLE'] } };

function showStrip({ account, isOffered }: Situation) {
  answerWith({
    '/accounts/vantu_cash_advance': { ...TERMS, ...account },
    '/users/me': { features: isOffered ? [OFFER] : [] },
  });
  const store = storeOfCustomer({
    vantu_banking: 'ON',
    vantu_cash_advance: account ? 'ON' : 'OFF',
  });
  return showOnHome(CashAdvanceTuckUnder, store, 'CashAdvance');
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const ACTIVITY = { screen: 'CashAdvanceActivityScreen' };
const INTRODUCTION = { screen: 'CashAdvanceFTUXScreen' };
const REQUEST = {
  screen: 'CashAdvanceRequestAmountScreen',
  params: {
    cashAdvanceAccountId: 'vantu_cash_advance',
    cashAdvanceRequestFeePercentage: 3,
    cashAdvanceRequestMinLimit: 20,
    cashAdvanceRequestMaxLimit: 200,
    showBackButton: false,
  },
};

test.each<[string, Situation, object]>([
  ['Up to $200 available', { account: { status: 'AVAILABLE' } }, REQUEST],
  ['Not available right now', { account: { status: 'UNAVAILABLE' } }, REQUEST],
  ['$77.25 to repay', { account: { status: 'FUNDS_WITHDRAWN', unpaid_balance: 77.25 } }, ACTIVITY],
  [
    '$77.25 past due',
    { account: { status: 'FUNDS_WITHDRAWN', unpaid_balance: 77.25, due_date: '2020-01-31' } },
    ACTIVITY,
  ],
  ['$5.00 to repay', { account: { status: 'OPTED_OUT', unpaid_balance: 5 } }, ACTIVITY],
  ['Turned off', { account: { status: 'OPTED_OUT' } }, INTRODUCTION],
  ['See how it works', { isOffered: true }, INTRODUCTION],
])('the strip that says “%s” leads on', async (text, situation, target) => {
  const home = await showStrip(situation);
  await fireEvent.press(screen.getByText(text));
  expect(home.route()?.params).toEqual(target);
});

test('with neither account nor offer there is no strip', async () => {
  await showStrip({});
  expect(screen.queryByTestId('cash-advance-tuck-under')).toBeNull();
});
