/*
 * Offers a card for the giveaway while its flag is on and its end hasn't come. There is nothing to
 * fetch, so `isLoading` is false in each result.
 */
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { getStaticResourceUrl } from '@/core/settings/staticAssets';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type FeaturedShowcaseCard, TILE_VARIANTS } from '@/domain/discover/FeaturedShowcaseCard';
import './strings';

/** When the giveaway of a million points ends. */
export const END_DATE = new Date('2025-08-02T00:00:00-07:00');

/** Announces the giveaway while it runs. */
export function useDisplayMilPointsGiveawayCard({ skip = false }: { skip?: boolean } = {}) {
  const isOn = useBooleanFlag('user-can-view-one-million-tile') === true;
  // The end itself no longer counts as running. The clock is read during rendering and no timer is
  // set here, so a card on screen goes away with the next render after the end.
  if (skip || !isOn || Date.now() >= END_DATE.getTime()) return { isLoading: false };
  // Uses `END_DATE` for the highlight too, so that highlight and card end together.
  const card: FeaturedShowcaseCard = {
    promotionId: 'mil-point-giveaway',
    product: 'Custom',
    header: templateTs1('vantuUpsShowcaseMilPointsGiveawayHeader'),
    subheader: templateTs1('vantuUpsShowcaseMilPointsGiveawaySubheader'),
    route: ['Points', { screen: 'MilPointsGiveawayInterstitial' }],
    testID: 'mil-point-giveaway-card',
    tileVariant: TILE_VARIANTS.MIL_POINTS_GIVEAWAY,
    imageUrl: getStaticResourceUrl('featured-1m-point-giveaway'),
    highlightedUntil: END_DATE,
    arrowIconColorCollapsed: 'contentPrimary',
    arrowIconColorExpanded: 'contentPrimary',
  };
  return { isLoading: false, card };
}
