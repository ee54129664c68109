import { isBankingFeatureAvailable } from '@/domain/banking/availability/statusPredicates';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { isWeb } from '@/platform/os/isWeb';

/** There is an address book, and the back end takes it. */
export function useIsContactSyncingEnabled({ skip = false } = {}): boolean {
  const { flags } = useBankingFeaturesAvailability({ skip });
  return !skip && !isWeb() && isBankingFeatureAvailable(flags.CONTACT_SYNC);
}
