/*
 * Works out why a menu item is in trouble and shapes that into analytics fields. The first
 * function reduces the statuses of an item's features to one and finds the vendor of that same
 * feature; the second turns the pair into an event, or into an empty object. Both rely on
 * flagsOfItem and statusesOfItem listing features in the same order.
 */
import { getBankingVendorForFeatureByAvailabilityFlagKey } from '@/domain/banking/availability/availabilityAnalytics';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import {
  type BankingFeatureStatus,
  isBankingFeatureBreakingCodeError,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureVendorServiceOutage,
} from '@/domain/banking/availability/availabilityStatuses';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { flagsOfItem, statusesOfItem } from './itemAvailability';

type Situation = {
  id: CashControlItemId;
  bankingFlagsAvailability: BankingFlagsAvailability;
  isUsingPinwheel: boolean;
};

type ItemStatus = { flagStatus?: BankingFeatureStatus; vendor?: string };

/** Of several features the gravest trouble counts. */
const BY_GRAVITY = [
  isBankingFeatureBreakingCodeError,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureVendorServiceOutage,
];

export function getBankingAvailabilityFlagStatusAndVendorByCashControlItemId({
  id,
  bankingFlagsAvailability,
  isUsingPinwheel,
}: Situation): ItemStatus {
  // With one feature its status is taken as it is, even a good one. With several, only troubles
  // are looked for: if the first feature of 'add-money' works and the second has a vendor outage,
  // the outage is returned although the item still opens.
  const statuses = statusesOfItem(id, bankingFlagsAvailability);
  const flagStatus =
    statuses.length === 1
      ? statuses[0]
      : BY_GRAVITY.map((test) => statuses.find(test)).find((status) => status !== undefined);
  // The position leads back from the status to its flag: index 1 for 'add-money' is
  // ADD_MONEY_DEBIT_AFT. If two features share the status, the first one names the vendor. No
  // match gives -1, hence no key and an empty result.
  const place = statuses.indexOf(flagStatus);
  const key = flagsOfItem(id)[place];
  if (!flagStatus || !key) return {};
  return {
    flagStatus,
    vendor: getBankingVendorForFeatureByAvailabilityFlagKey({ id: key, isUsingPinwheel }),
  };
}

/** Why an item can't be used, for analytics; empty when there is nothing to report. */
export function getBankingFeatureAvailabilityCashControlAnalyticsEvent({
  isBankingDownStateEnabled,
  ...item
}: Situation & { isBankingDownStateEnabled: boolean }): Record<string, string> {
  const { flagStatus, vendor } = getBankingAvailabilityFlagStatusAndVendorByCashControlItemId(item);
  if (!isBankingDownStateEnabled || !flagStatus) return {};
  const FeatureName: string = item.id;
  if (isBankingFeatureBreakingCodeError(flagStatus)) {
    return { FeatureAvailabilityStatusName: 'FeatureAvailabilityBreakingCode', FeatureName };
  }
  if (isBankingFeatureInRestrictedStatus(flagStatus)) {
    return {
      FeatureAvailabilityStatusName: 'FeatureAvailabilityAccountRestriction',
      FeatureName,
      AccountRestriction: flagStatus,
    };
  }
  // An outage without a known vendor isn't reported and falls through to the empty object, as does
  // an available status.
  if (isBankingFeatureVendorServiceOutage(flagStatus) && vendor) {
    return {
      FeatureAvailabilityStatusName: 'FeatureAvailabilityVendorOutage',
      FeatureName,
      VendorName: vendor,
    };
  }
  return {};
}
