/*
 * Picks the banner's header and subheader by going from the widest cause to the narrowest: the
 * stop of all money movement, then a restricted status, then single blocked features. The first
 * that applies wins, so the list of flags isn't even read in the first two cases.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { getCashControlV2BannerFeatureName } from '@/domain/banking/availability/featureNames';
import { getAllBlockedBankingAvailabilityFlags } from '@/domain/banking/availability/flagLists';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import '../strings';

/** What the head of the menu says of features that are out of use; nothing when none is. */
export function getCashControlV2BannerText(
  isMoneyMovementUIFeaturesBlocked: boolean,
  hasRestrictedStatus: boolean,
  bankingFlagsAvailability: BankingFlagsAvailability,
): { header: string; subHeader: string } | undefined {
  const several = templateTs1('cashControlV2BannerMultipleUnavailableFeaturesHeader');
  const later = templateTs1('cashControlV2BannerSubheader');
  if (isMoneyMovementUIFeaturesBlocked) return { header: several, subHeader: later };
  if (hasRestrictedStatus) {
    return {
      header: several,
      subHeader: templateTs1('cashControlV2BannerUnusualActivitySubheader'),
    };
  }
  // Only none, one or more than one matters. Two blocked flags give the general header;
  // BARCODE_CASH_OUT alone gives a header with its feature name and a subheader of its own.
  const [blocked, ...others] = getAllBlockedBankingAvailabilityFlags(bankingFlagsAvailability);
  if (!blocked) return undefined;
  if (others.length > 0) return { header: several, subHeader: later };
  return {
    header: templateTs1('cashControlV2BannerSingleUnavailableFeatureHeader', {
      featureName: getCashControlV2BannerFeatureName(blocked),
    }),
    subHeader:
      blocked === 'BARCODE_CASH_OUT' ? templateTs1('cashControlV2BannerGetCashSubheader') : later,
  };
}
