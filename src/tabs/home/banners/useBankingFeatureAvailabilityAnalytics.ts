import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useAppSelector } from '@/core/store/hooks';
import {
  getAnalyticsFeatureNameByAvailabilityFlagKey,
  getBankingVendorForFeatureByAvailabilityFlagKey,
} from '@/domain/banking/availability/availabilityAnalytics';
import {
  AVAILABILITY_FLAG_KEYS,
  type BankingFlagsAvailability,
} from '@/domain/banking/availability/availabilityFlags';
import {
  type BankingFeatureStatus,
  isBankingFeatureBreakingCodeError,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureVendorServiceOutage,
} from '@/domain/banking/availability/availabilityStatuses';
import { selectFeatureUserCanUseDirectDepositV2 } from '@/domain/bankingUser/bankingFeatureSelectors';

type Availability = { bankingFeatureAvailability: BankingFlagsAvailability; isLoading: boolean };

/** Reports with the visit of the screen what was out of service. */
export function useBankingFeatureAvailabilityAnalytics(availability: Availability) {
  const { bankingFeatureAvailability: flags, isLoading } = availability;
  const isUsingPinwheel = useAppSelector(selectFeatureUserCanUseDirectDepositV2);
  const properties = {
    FeatureAvailabilityVendorOutage: getVendorOutageAnalytics(flags, isUsingPinwheel),
    FeatureAvailabilityBreakingCode: getBreakingCodeAnalytics(flags),
    FeatureAvailabilityAccountRestriction: getAccountRestrictionAnalytics(flags),
  };
  const hasNone = Object.values(properties).every((payload) => payload === undefined);
  useLoadEvent('BankingFeatureUnavailableBanner', {
    status: isLoading ? 'loading' : hasNone ? 'disabled' : 'loaded',
    properties,
  });
}

/** The features in a state, by the names that analytics know. */
const featuresWhere = (
  flags: BankingFlagsAvailability,
  test: (status?: BankingFeatureStatus) => boolean,
) =>
  AVAILABILITY_FLAG_KEYS.filter((key) => test(flags[key])).flatMap((id) => {
    const name = getAnalyticsFeatureNameByAvailabilityFlagKey(id);
    return name ? [{ id, name, status: flags[id] }] : [];
  });

export function getVendorOutageAnalytics(
  flags: BankingFlagsAvailability,
  isUsingPinwheel: boolean,
) {
  const features = featuresWhere(flags, isBankingFeatureVendorServiceOutage).flatMap(
    ({ id, name }) => {
      const vendor = getBankingVendorForFeatureByAvailabilityFlagKey({ id, isUsingPinwheel });
      return vendor ? [{ name, vendor }] : [];
    },
  );
  if (features.length === 0) return undefined;
  return {
    FeatureName: features.map(({ name }) => name),
    VendorName: features.map(({ vendor }) => vendor),
  };
}

export function getBreakingCodeAnalytics(flags: BankingFlagsAvailability) {
  const features = featuresWhere(flags, isBankingFeatureBreakingCodeError);
  if (features.length === 0) return undefined;
  return { FeatureName: features.map(({ name }) => name) };
}

export function getAccountRestrictionAnalytics(flags: BankingFlagsAvailability) {
  const features = featuresWhere(flags, isBankingFeatureInRestrictedStatus);
  if (features.length === 0) return undefined;
  return {
    FeatureName: features.map(({ name }) => name),
    AccountRestriction: features.map(({ status }) => status),
  };
}
