/*
 * Offers Grovane Plus to holders of a cash rewards card who aren't on it yet, with the percentage
 * taken from the shared constants.
 */
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';
import type { DiscoverMoreDisplay } from '../DiscoverMoreItem';

export function useDisplayGRVFivePercentDiscoverMore(): DiscoverMoreDisplay {
  const { isCashRewards, isGrovanePlus } = useCreditCardAccount();
  const { data: constants } = useGetConstantsQuery(undefined, { skip: !isCashRewards });
  // Stays undefined until the constants arrive. The header then gets an empty string, so that the
  // word undefined never shows up in it.
  const percentage = constants?.credit_card?.cash_back_percentage_grovane_plus;
  return {
    display: isCashRewards && !isGrovanePlus,
    isLoading: false,
    primaryLabel: templateTs1('discoverMoreGRVFivePercent', {
      cashbackOfferPercentage: percentage === undefined ? '' : String(percentage),
    }),
    secondaryLabel: templateTs1('discoverMoreGRVFivePercentSubheader'),
  };
}
