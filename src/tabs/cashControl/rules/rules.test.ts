import {
  type BankingFlagsAvailability,
  getAllBankingAvailabilityFlagsWithStatus,
} from '@/domain/banking/availability/availabilityFlags';
import { BANKING_FEATURE_AVAILABLE } from '@/domain/banking/availability/availabilityStatuses';
import { CASH_CONTROL_IDS, type CashControlItemId } from '@/domain/cashControl/cashControlIds';
import {
  getBankingAvailabilityFlagStatusAndVendorByCashControlItemId,
  getBankingFeatureAvailabilityCashControlAnalyticsEvent,
} from './itemAnalytics';
import {
  getCashControlItemBlockedState,
  isCashControlItemAvailable,
  isCashControlItemUndiscoverable,
  shouldDisplayCashControlItem,
  shouldShowFeatureOfflineDialog,
} from './itemAvailability';
import {
  getCashControlV2BannerText,
  getFeatureOfflineHeaderDialog,
  getFeatureOfflinePrimaryBodyDialog,
} from './outageTexts';

type Changes = Partial<BankingFlagsAvailability>;

const flagsWith = (changes: Changes): BankingFlagsAvailability => ({
  ...getAllBankingAvailabilityFlagsWithStatus(BANKING_FEATURE_AVAILABLE),
  ...changes,
});

const HIDDEN = 'UNDISCOVERABLE';
const LOCKED = 'ACCOUNT_LOCKED';
const OVERDRAWN = 'ACCOUNT_OVERDRAWN';
const OUTAGE = 'VENDOR_SERVICE_OUTAGE';
const FAULTY = 'BREAKING_CODE_ERROR';

test.each<[string, CashControlItemId, Changes, string]>([
  ['one of two hidden', 'add-money', { ADD_MONEY_ACH_IN: HIDDEN }, 'shown, usable'],
  [
    'both withheld',
    'add-money',
    { ADD_MONEY_ACH_IN: HIDDEN, ADD_MONEY_DEBIT_AFT: LOCKED },
    'not shown',
  ],
  [
    'both hidden',
    'add-money',
    { ADD_MONEY_ACH_IN: HIDDEN, ADD_MONEY_DEBIT_AFT: HIDDEN },
    'not shown, undiscoverable',
  ],
  ['an outage', 'mail-a-check', { MAIL_A_CHECK: OUTAGE }, 'shown'],
  ['a restriction', 'mail-a-check', { MAIL_A_CHECK: LOCKED }, 'not shown'],
  ['an unknown reason', 'recurring-transfers', { RECURRING_TRANSFERS: undefined }, 'shown'],
  ['no feature of its own', 'linked-accounts', {}, 'shown, usable'],
])('%s: %s', (_, id, changes, expected) => {
  const flags = flagsWith(changes);
  const isShown = shouldDisplayCashControlItem({ id, bankingFlagsAvailability: flags });
  const state = [
    isShown ? 'shown' : 'not shown',
    isCashControlItemAvailable(id, flags) && 'usable',
    isCashControlItemUndiscoverable(id, flags) && 'undiscoverable',
  ];
  expect(state.filter(Boolean).join(', ')).toBe(expected);
});

test('when no money can be moved, only paychecks and machines stay in use', () => {
  const left = CASH_CONTROL_IDS.filter(
    (id) =>
      !getCashControlItemBlockedState({
        id,
        isBankingFeatureAvailable: true,
        isDownstateEnabled: true,
        isMoneyMovementUIFeaturesBlocked: true,
      }).pressBlocked,
  );
  expect(left).toEqual(['find-atm', 'direct-deposit']);
});

test.each<[CashControlItemId, Changes, string | undefined]>([
  ['transfer-money', { MOVE_MONEY_DEBIT_OCT: LOCKED, MOVE_MONEY_ACH_OUT: FAULTY }, FAULTY],
  [
    'transfer-money',
    { MOVE_MONEY_POCKET_TO_POCKET: LOCKED, MOVE_MONEY_ACH_OUT: OVERDRAWN },
    OVERDRAWN,
  ],
  ['add-money', { ADD_MONEY_ACH_IN: OUTAGE, ADD_MONEY_DEBIT_AFT: LOCKED }, LOCKED],
  ['add-money', {}, undefined],
  ['find-atm', {}, undefined],
])('the gravest trouble of %s counts: %j', (id, changes, expected) => {
  const { flagStatus } = getBankingAvailabilityFlagStatusAndVendorByCashControlItemId({
    id,
    bankingFlagsAvailability: flagsWith(changes),
    isUsingPinwheel: false,
  });
  expect(flagStatus).toBe(expected);
});

test.each<[string, CashControlItemId, Changes, Record<string, string>]>([
  [
    'a faulty release',
    'rdc-deposit-check',
    { RDC: FAULTY },
    { FeatureAvailabilityStatusName: 'FeatureAvailabilityBreakingCode' },
  ],
  [
    'a restriction by its name',
    'bill-pay',
    { BILL_PAY: OVERDRAWN },
    {
      FeatureAvailabilityStatusName: 'FeatureAvailabilityAccountRestriction',
      AccountRestriction: OVERDRAWN,
    },
  ],
  [
    'an outage with its vendor',
    'direct-deposit',
    { DIRECT_DEPOSIT: OUTAGE },
    { FeatureAvailabilityStatusName: 'FeatureAvailabilityVendorOutage', VendorName: 'Pinwheel' },
  ],
])('analytics hear of %s', (_, id, changes, expected) => {
  const report = (isBankingDownStateEnabled: boolean) =>
    getBankingFeatureAvailabilityCashControlAnalyticsEvent({
      id,
      isBankingDownStateEnabled,
      bankingFlagsAvailability: flagsWith(changes),
      isUsingPinwheel: true,
    });
  expect(report(true)).toEqual({ FeatureName: id, ...expected });
  expect(report(false)).toEqual({});
});

test('analytics hear nothing of an outage without a vendor', () => {
  const event = getBankingFeatureAvailabilityCashControlAnalyticsEvent({
    id: 'mail-a-check',
    isBankingDownStateEnabled: true,
    bankingFlagsAvailability: flagsWith({ MAIL_A_CHECK: OUTAGE }),
    isUsingPinwheel: true,
  });
  expect(event).toEqual({});
});

test('an outage of one feature is a reason for a dialog, one of several isn’t', () => {
  const bankingFlagsAvailability = flagsWith({
    BILL_PAY: OUTAGE,
    ADD_MONEY_ACH_IN: OUTAGE,
    ADD_MONEY_DEBIT_AFT: OUTAGE,
  });
  const isDue = (id: CashControlItemId, isBankingDownStateEnabled: boolean) =>
    shouldShowFeatureOfflineDialog({ id, isBankingDownStateEnabled, bankingFlagsAvailability });
  expect([isDue('bill-pay', true), isDue('bill-pay', false), isDue('add-money', true)]).toEqual([
    true,
    false,
    false,
  ]);
});

test.each<[string, boolean, boolean, Changes, RegExp | undefined]>([
  ['nothing', false, false, { GLOBAL_TRANSFER: 'USER_UNDER_AGE' }, undefined],
  ['one feature', false, false, { MAIL_A_CHECK: OUTAGE }, /“Mail a check”.*working on it/],
  ['cash', false, false, { BARCODE_CASH_OUT: OUTAGE }, /“Get cash”.*ATM/],
  ['two features', false, false, { BILL_PAY: OUTAGE, RDC: FAULTY }, /^Some features/],
  ['a restricted account', false, true, { BILL_PAY: OUTAGE }, /^Some features.*unusual activity/],
  ['all moving of money', true, true, {}, /^Some features.*working on it/],
])('the banner tells of %s', (_, isBlocked, isRestricted, changes, expected) => {
  const text = getCashControlV2BannerText(isBlocked, isRestricted, flagsWith(changes));
  if (expected) expect(`${text?.header} ${text?.subHeader}`).toMatch(expected);
  else expect(text).toBeUndefined();
});

test('items without a text of their own for outages have no dialog', () => {
  const silent = CASH_CONTROL_IDS.filter(
    (id) => !getFeatureOfflineHeaderDialog(id) || !getFeatureOfflinePrimaryBodyDialog(id),
  );
  expect(silent).toEqual(['find-atm', 'vantu-crewline-fennix-deposit', 'linked-accounts']);
});
