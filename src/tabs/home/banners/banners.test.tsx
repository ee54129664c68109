import { Text } from 'react-native';
import { getBankingFeatureFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import { BannerPriority, getHighestPriorityBanner } from './BankingAlertBanner';
import { getPausedNames } from './BankingFeatureUnusualActivityBanner';
import {
  getAccountRestrictionAnalytics,
  getBreakingCodeAnalytics,
  getVendorOutageAnalytics,
} from './useBankingFeatureAvailabilityAnalytics';

test('the most urgent banner shows, and of two alike the first', () => {
  const candidate = (name: string, priority: BannerPriority, show = true) => ({
    priority,
    show,
    component: <Text>{name}</Text>,
  });
  const candidates = [
    candidate('points', BannerPriority.POINTS_UNAVAILABLE),
    candidate('hidden', BannerPriority.FEATURE_UNAVAILABLE, false),
    candidate('first', BannerPriority.UNUSUAL_ACTIVITY),
    candidate('second', BannerPriority.UNUSUAL_ACTIVITY),
  ];
  expect(getHighestPriorityBanner(candidates)).toBe(candidates[2]);
  expect(getHighestPriorityBanner([])).toBeUndefined();
});

test('whoever can still move money between their pockets isn’t told that they can’t transfer any', () => {
  expect(getPausedNames(['MOVE_MONEY_ACH_OUT', 'MOVE_MONEY_DEBIT_OCT', 'RDC'])).toEqual([
    'Transfer money, in some ways',
    'Deposit checks',
  ]);
  expect(getPausedNames(['ADD_MONEY_ACH_IN', 'ADD_MONEY_DEBIT_AFT'])).toEqual(['Add money']);
});

test('analytics hear what is out of service, and whose fault it is', () => {
  const flags = getBankingFeatureFlagsAvailability(
    Object.entries({
      // Nobody outside is known to be behind it.
      BILL_PAY: 'VENDOR_OUTAGE',
      DIRECT_DEPOSIT: 'VENDOR_OUTAGE',
      RDC: 'FAULTY_RELEASE',
      VANTU_TO_VANTU: 'ACCOUNT_LOCKED',
    }).map(([feature, code]) => ({ feature, availability: { applied_codes: [code] } })),
  );
  expect(getVendorOutageAnalytics(flags, false)).toEqual({
    FeatureName: ['direct-deposit'],
    VendorName: ['Atomic'],
  });
  expect(getBreakingCodeAnalytics(flags)).toEqual({ FeatureName: ['rdc'] });
  expect(getAccountRestrictionAnalytics(flags)).toEqual({
    FeatureName: ['vantu-to-vantu'],
    AccountRestriction: ['ACCOUNT_LOCKED'],
  });
  const inService = getBankingFeatureFlagsAvailability([]);
  expect(getVendorOutageAnalytics(inService, true)).toBeUndefined();
});
