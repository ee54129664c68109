import { useLoadEvent } from '@/core/analytics/useLoadEvent';
import { selectFeatureUserCanUseDirectDepositV2 } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import {
  getAccountRestrictionAnalytics,
  getBreakingCodeAnalytics,
  getVendorOutageAnalytics,
} from './availabilityPayloads';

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
