import type { BankingFeatureAvailability } from '@/domain/bankingUser/endpoints';
import {
  AVAILABILITY_FLAG_KEYS,
  type BankingAvailabilityFlagKey,
  getAddMoneyFeatureAvailability,
  getBankingFeatureFlagsAvailability,
  getBankingFeaturesWithRestrictedStatus,
  getBankingFeaturesWithServiceOutage,
  getMoveMoneyFeatureAvailability,
  isBankingFeaturesAvailable,
} from './availabilityFlags';
import { isBankingFeatureAvailable } from './availabilityStatuses';
import {
  getCashControlV2BannerFeatureName,
  getFeatureNameByFlagKey,
  getFeatureNameByFlagKeys,
} from './featureNames';

const entry = (feature: string, applied_codes?: (string | null)[]): BankingFeatureAvailability => ({
  feature,
  availability: { applied_codes },
});

test('without word from the back end only what needs it is withheld', () => {
  const flags = getBankingFeatureFlagsAvailability([]);
  expect(AVAILABILITY_FLAG_KEYS.filter((key) => !isBankingFeatureAvailable(flags[key]))).toEqual([
    'CASH_ADVANCE',
    'REFER_A_FRIEND_V2',
  ]);
});

test.each<[string, BankingFeatureAvailability[], string | undefined]>([
  ['no codes', [entry('RDC')], 'AVAILABLE'],
  ['an empty list', [entry('RDC', [])], 'AVAILABLE'],
  ['an empty code', [entry('RDC', [null])], 'AVAILABLE'],
  ['two codes', [entry('RDC', ['LEDGER_OUTAGE', 'FEATURE_AVAILABLE'])], 'LEDGER_OUTAGE'],
  ['two entries', [entry('RDC', ['VENDOR_OUTAGE']), entry('RDC')], 'VENDOR_SERVICE_OUTAGE'],
  ['a code from the future', [entry('RDC', ['ON_HOLIDAY'])], undefined],
  ['a code that objects have', [entry('RDC', ['constructor'])], undefined],
])('%s', (_, features, status) => {
  const { RDC } = getBankingFeatureFlagsAvailability(features);
  expect(RDC).toBe(status);
  expect(isBankingFeatureAvailable(RDC)).toBe(status === 'AVAILABLE');
});

test('outages and restrictions are told apart, in the order of the table', () => {
  const flags = getBankingFeatureFlagsAvailability([
    entry('RDC', ['FAULTY_RELEASE']),
    entry('MAIL_A_CHECK', ['ACCOUNT_LOCKED']),
    entry('GLOBAL_TRANSFER', ['USER_UNDER_AGE']),
    entry('BARCODE_CASH_OUT', ['VENDOR_OUTAGE']),
  ]);
  expect(getBankingFeaturesWithServiceOutage(flags)).toEqual(['BARCODE_CASH_OUT', 'RDC']);
  expect(getBankingFeaturesWithRestrictedStatus(flags)).toEqual(['MAIL_A_CHECK']);
  expect(isBankingFeaturesAvailable({ availabilityFlagKeys: ['BILL_PAY', 'RDC'], flags })).toBe(
    false,
  );
});

test('every feature has a name, and lists say each name once', () => {
  for (const key of AVAILABILITY_FLAG_KEYS) {
    expect([getFeatureNameByFlagKey(key), getCashControlV2BannerFeatureName(key)]).toEqual([
      expect.stringMatching(/./),
      expect.stringMatching(/./),
    ]);
  }
  expect(getFeatureNameByFlagKeys(['ADD_MONEY_ACH_IN', 'ADD_MONEY_DEBIT_AFT', 'RDC'])).toEqual([
    'Add money',
    'Deposit checks',
  ]);
  expect(() => getFeatureNameByFlagKey('X' as BankingAvailabilityFlagKey)).toThrow('handled: "X"');
});

test('money can be added while one way is open, and always for customers without outages', () => {
  const flags = getBankingFeatureFlagsAvailability([
    { feature: 'ADD_MONEY_ACH_IN', availability: { applied_codes: ['VENDOR_OUTAGE'] } },
    { feature: 'MOVE_MONEY_ACH_OUT', availability: { applied_codes: ['LEDGER_OUTAGE'] } },
    { feature: 'MOVE_MONEY_DEBIT_OCT', availability: { applied_codes: ['LEDGER_OUTAGE'] } },
    { feature: 'MOVE_MONEY_POCKET_TO_POCKET', availability: { applied_codes: ['LEDGER_OUTAGE'] } },
  ]);
  expect(getAddMoneyFeatureAvailability(true, flags)).toBe(true);
  expect(getMoveMoneyFeatureAvailability(true, flags)).toBe(false);
  expect(getMoveMoneyFeatureAvailability(false, flags)).toBe(true);
});
