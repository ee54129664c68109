import type { Coordinates } from '@/core/store/slices/userSlice';
import type {
  KardAttribution,
  RewardsOffersV2,
  UpsideClaim,
  UpsideOffersReply,
  VantuTapChoice,
} from '@/domain/rewards/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { OFFERS_BASE_URL, OFFERS_PATHS as PATHS } from '../../../src/domain/rewards/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { get, post, put } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import { chooseOffer, rewardsOffersOf } from './rewardsOffers.ts';
import { claim, offersNear, release } from './upsideOffers.ts';

function readPosition(text = ''): Coordinates | undefined {
  try {
    const { latitude, longitude } = JSON.parse(text);
    return [latitude, longitude].every(Number.isFinite) ? { latitude, longitude } : undefined;
  } catch {
    return undefined;
  }
}

/** Cash back: at shops, and at places nearby. */
export const offers: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${OFFERS_BASE_URL}`,
  mayLack: [
    'vantu_tap',
    'exploding',
    'locked',
    'tile_offers',
    'promotions',
    'merchant_logo_url',
    'banner_img_url',
    'offers.offer_end_date',
    'offer_qualification_details',
    'order',
    'location_type',
    'locations',
    'category',
    'category_priority',
    'is_redeemable_once',
    'user_type',
    'pillbox_text',
    'should_count_down',
    'selection_method',
    'explodingOffers.percentage',
    'lockedOffers.percentage',
    'grovane_offer.offer_details',
    'grovane_offer.merchant_name',
    'offer_eyebrow',
    'tile_offers.terms',
    'punch_cards',
    'display_sections',
    'featured',
    'featured_priority',
    'priority',
    'stats',
    'cap_reset_date',
    'website_url',
    'offer_generated_expires_time',
    'consecutive_offer',
  ],
  routes: [
    get<RewardsOffersV2>(PATHS.REWARDS_OFFERS, ({ customer }) => rewardsOffersOf(customer)),
    put<VantuTapChoice>(PATHS.VANTU_TAP_OFFER, ({ customer, body }) => chooseOffer(customer, body)),
    // Tests find what was reported among the requests.
    post<KardAttribution>(PATHS.KARD_ATTRIBUTIONS, () => {}),

    get<UpsideOffersReply>(PATHS.UPSIDE_OFFERS, ({ customer, query }) => {
      const position = readPosition(query.q);
      if (!position) throw typeError(400, 'INVALID_POSITION');
      return { offers: offersNear(customer, position) };
    }),
    post<UpsideClaim>(PATHS.CLAIM_UPSIDE_OFFER, ({ customer, body }) => claim(customer, body)),
    post<Pick<UpsideClaim, 'upside_offer_id'>>(PATHS.UNCLAIM_UPSIDE_OFFER, ({ customer, body }) =>
      release(customer, body.upside_offer_id),
    ),
  ].map(playsWebsites),
};
