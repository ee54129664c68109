import { templateTs1 } from '@/core/strings/templateTs1';
import type { GrovanePromo, VantuTapTile } from '@/domain/points/endpoints';
import type { ExplodingOffer, LockedOffer, RewardOffer } from './endpoints';
import { explainUsedUp, getRewardsLocationType, getUserRewardsAmount } from './offerTexts';

/** An offer as the tiles of all kinds draw it. */
export type RewardOfferTileItem = {
  type: 'KARD' | 'EXPLODING' | 'VANTU_TAP' | 'GROVANE' | 'CAMPAIGN' | 'PLUS';
  id: string;
  /** Of the tile in its list. */
  key: string;
  merchant: string;
  merchantLogo?: string;
  merchantBanner?: string;
  offer: string;
  offerDetails: string;
  /** Whether it counts in the store, online or in both. */
  place?: string;
  /** Says that it gives this customer nothing more for now. */
  usedUp?: string;
  offerEndDate?: string;
  category?: string;
  priority?: number;
  /** Among those that are featured; the lowest is first. */
  featuredPriority?: number;
  width: number;
  height: number;
  shouldCountDown?: boolean;
  activationCounter?: number;
  remainingEntries?: number;
  isActive?: boolean;
  /** Earned without doing anything for it. */
  isAutomatic?: boolean;
  isLocked?: boolean;
  selectionMethod?: string;
  pillBoxText?: string;
  note?: string;
  boosted?: boolean;
  websiteUrl?: string;
  is_location_based?: boolean;
};

/** What an offer promises, where the shop's name stands beside it already. */
export const offerBesideShop = ({ offer, merchant }: RewardOfferTileItem): string =>
  offer.replace(` at ${merchant}`, '');

const SIZE = { width: 300, height: 180 };
const LAST = 10;

export const setAutomaticOffers = ({ offers }: { offers: RewardOffer[] }): RewardOfferTileItem[] =>
  offers.map((offer) => ({
    ...SIZE,
    ...shopOf(offer),
    type: 'KARD',
    offerDetails: offer.user_reward_amount
      ? templateTs1('rewardsOfferCashBack', { value: getUserRewardsAmount(offer) })
      : '',
    activationCounter: 0,
    featuredPriority: LAST,
    remainingEntries: 10,
    shouldCountDown: false,
    isAutomatic: true,
    websiteUrl: offer.website_url,
  }));

export const setFeaturedOptInOffers = ({
  offers,
}: {
  offers: RewardOffer[];
}): RewardOfferTileItem[] =>
  offers.map((offer) => ({
    ...SIZE,
    ...shopOf(offer),
    type: 'VANTU_TAP',
    offerDetails: offer.offer_details,
    activationCounter: offer.stats?.activation_count,
    featuredPriority: offer.priority ?? LAST,
    shouldCountDown: offer.should_count_down ?? false,
    isActive: offer.is_active,
    pillBoxText: offer.pillbox_text,
  }));

const shopOf = (offer: RewardOffer) => ({
  id: offer.offer_id,
  key: offer.offer_id,
  merchant: offer.merchant_name,
  merchantLogo: offer.merchant_logo_url,
  merchantBanner: offer.banner_img_url || undefined,
  offer: offer.offer_details,
  place: getRewardsLocationType(offer.location_type),
  usedUp: explainUsedUp(offer),
  offerEndDate: offer.offer_end_date,
  category: offer.category,
  priority: offer.priority,
});

export const setFeaturedExplodingOffers = ({
  explodingOffers,
}: {
  explodingOffers: ExplodingOffer[];
}): RewardOfferTileItem[] =>
  explodingOffers.map((offer) => ({
    ...SIZE,
    type: 'EXPLODING',
    id: offer.offer_id,
    key: offer.offer_id,
    merchant: offer.offer_title,
    merchantLogo: offer.merchant_logo_url,
    merchantBanner: offer.banner_img_url || undefined,
    offer: offer.offer_details,
    offerDetails: offer.offer_details,
    offerEndDate: offer.offer_end_datetime,
    category: offer.category,
    priority: offer.priority,
    featuredPriority: offer.priority ?? LAST,
    activationCounter: 0,
    remainingEntries: offer.remaining_entries,
    shouldCountDown: false,
    selectionMethod: offer.selection_method,
  }));

export const setLockedOffers = ({
  lockedOffers,
}: {
  lockedOffers: LockedOffer[];
}): RewardOfferTileItem[] =>
  lockedOffers.map((offer) => ({
    ...SIZE,
    type: 'PLUS',
    id: offer.linked_offer_id,
    key: offer.linked_offer_id,
    merchant: offer.merchant_name,
    merchantLogo: offer.merchant_logo_url,
    merchantBanner: offer.banner_img_url || undefined,
    offer: offer.offer_text,
    offerDetails: offer.offer_text,
    category: offer.category,
    priority: offer.priority,
    featuredPriority: offer.priority,
    isLocked: true,
  }));

export const setGrovaneCampaignPromos = (promos: GrovanePromo[] = []): RewardOfferTileItem[] =>
  promos.map((promo) => ({
    ...SIZE,
    ...campaignOf(promo),
    type: 'GROVANE',
    isActive: promo.is_plus_active,
  }));

/** The one that is on comes first. Those for a place show only while they are on. */
export const setCampaignVantuTapOffers = (tiles: VantuTapTile[] = []): RewardOfferTileItem[] =>
  tiles
    .filter(({ is_location_based, is_active }) => !is_location_based || is_active)
    .sort((one, other) => Number(other.is_active ?? false) - Number(one.is_active ?? false))
    .map((tile) => ({
      ...SIZE,
      ...campaignOf(tile),
      type: 'CAMPAIGN',
      isActive: tile.is_active,
      note: tile.note,
      boosted: tile.boost_metadata?.active,
      is_location_based: tile.is_location_based,
    }));

const campaignOf = (campaign: GrovanePromo | VantuTapTile) => ({
  id: campaign.campaign_id,
  key: campaign.ui_item_id,
  merchant: campaign.title,
  merchantLogo: campaign.logo_url,
  offer: campaign.details ?? '',
  offerDetails: campaign.details ?? '',
  offerEndDate: campaign.end_time_utc,
  category: campaign.category,
  priority: campaign.priority,
  featuredPriority: campaign.priority ?? LAST,
  activationCounter: campaign.stats?.activation_count ?? 0,
  shouldCountDown: false,
});
