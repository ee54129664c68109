import { createSelector } from '@reduxjs/toolkit';
import { toCurrencyNumber } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { ExplodingOffer, RewardOffer } from './endpoints';
import { getUserRewardsAmount } from './offerTexts';
import { mapToVantuTapOffersEndpointResponse, selectRewardsOffers } from './rewardsOffersApi';

type SharingOffer = { percentage?: number; offer_cap_reached?: boolean };

/** All that gives back a share of a purchase. */
export const selectGrovaneLockedKardAndVantuTapOffers = createSelector(
  selectRewardsOffers,
  (offers): SharingOffer[] =>
    offers
      ? [
          ...(offers.grovane_offer
            ? [mapToVantuTapOffersEndpointResponse(offers.grovane_offer)]
            : []),
          ...offers.locked.lockedOffers,
          ...offers.kard.offers,
          ...offers.vantu_tap.offers,
        ]
      : [],
);

/** The highest percentage that any offer still gives back, such as 10; nothing where none gives any. */
export function getTopOffer(offers: SharingOffer[]): number | undefined {
  const giving = offers.filter(({ offer_cap_reached }) => !offer_cap_reached);
  const highest = Math.max(0, ...giving.map(({ percentage = 0 }) => percentage));
  return toCurrencyNumber(highest * 100) || undefined;
}

export type ShowcaseFeaturedOffer = {
  offerId: string;
  merchant: string;
  offerDetail: string;
  logo: string;
  priority: number;
  percentage: number;
};

export const isFeatured = ({ is_featured, featured }: RewardOffer): boolean =>
  is_featured === true || featured === true;

const LAST = 10;

export const mapShowcaseFeaturedOffers = (
  offers: (RewardOffer | ExplodingOffer)[],
): ShowcaseFeaturedOffer[] =>
  offers.map((offer) => {
    const isKard = 'user_reward_amount' in offer;
    return {
      offerId: offer.offer_id,
      merchant: 'offer_title' in offer ? offer.offer_title : offer.merchant_name,
      offerDetail: isKard
        ? templateTs1('rewardsOfferCashBack', { value: getUserRewardsAmount(offer) })
        : offer.offer_details,
      logo: offer.merchant_logo_url ?? '',
      priority: (isKard ? offer.featured_priority : offer.priority) || LAST,
      percentage: offer.percentage ?? 0,
    };
  });

/** The most prominent first. */
export const selectShowcaseFeaturedOffers = createSelector(selectRewardsOffers, (offers) =>
  offers
    ? mapShowcaseFeaturedOffers([
        ...offers.exploding.explodingOffers,
        ...[...offers.vantu_tap.offers, ...offers.kard.offers].filter(isFeatured),
      ]).sort((one, other) => one.priority - other.priority)
    : [],
);
