/*
 * Picks one of two interstitials for a due customer at this module's turn, or passes the turn on.
 * The due check and the stored marker must both have loaded before useOpenOnBalance is told that
 * the module is ready.
 */
import { STRING_FLAGS } from '@/core/flags/stringFlags';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/useSequencer';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useOpenOnBalance } from '../../interstitials/useOpenOnBalance';
import { useIsCashPlusOfferDue } from './useIsCashPlusOfferDue';

const EXPERIMENT = 'comparison-table-interstitial-experiment';
const MODULE = 'vantu-cash-plus-interstitial';
const params = { shouldFreeSequencer: true };

/** Offers the paid tier of the checking account, once. */
export function useDelayedNavigateToCrossSellInterstitial() {
  const userId = useAppSelector(selectUserId);
  const marker = useSeenMarker(`${userId}:SEEN_DELAYED_VANTU_CASH_PLUS_INTERSTITIAL`);
  const offer = useIsCashPlusOfferDue();
  const getVariation = useLazyGetLDFlag(EXPERIMENT, STRING_FLAGS[EXPERIMENT].defaultValue);
  const free = useFreeModuleOnTheSequencer({ module: MODULE, screen: 'Balance' });
  const openComparison = useOpenRoute('CrossSell', {
    screen: 'VantuCashPlusInterstitialComparison',
    params,
  });
  const openOffer = useOpenRoute('CrossSell', {
    screen: 'VantuCashPlusInterstitialCrossSell',
    params,
  });
  useOpenOnBalance({
    module: MODULE,
    isReady: !offer.isLoading && !marker.isLoading,
    isDue: offer.isDue && marker.isFirstTime,
    open: () => {
      // The variation is read only when the offer is about to open. variation_test leads to the
      // comparison and others, such as control, to the plain offer, except variation_not_eligible,
      // which frees the turn.
      const variation = getVariation();
      const open = variation === 'variation_test' ? openComparison : openOffer;
      if (variation === 'variation_not_eligible' || !open) return free();
      // Marked only past that return, so whoever was not eligible can still get the offer later.
      // The write is not awaited and doesn't hold up the opening.
      void marker.markAsSeen();
      open();
    },
  });
}
