import {
  HALDEN_OFFERS_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { config } from '@/core/settings/config';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  OFFERS_BASE_URL,
  OFFERS_PATHS,
  type RewardOffer,
  type RewardsOffersV2,
  type VantuGrovaneOffer,
} from './endpoints';

/** Kinds of offers that come as a record with a list, either of which may be missing. */
type Kind = 'kard' | 'vantu_tap' | 'exploding' | 'locked';
type RewardsOffersReply = Partial<Omit<RewardsOffersV2, Kind>> & {
  [Name in Kind]?: Partial<RewardsOffersV2[Name]>;
};

export const rewardsOffersApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getRewardsOffersV2: build.query<RewardsOffersV2, { userId: string }>({
      query: ({ userId }) => ({
        url: `/${OFFERS_BASE_URL}${OFFERS_PATHS.REWARDS_OFFERS}`,
        params: { user_id: userId },
      }),
      transformResponse: (reply: RewardsOffersReply | null) => ({
        client_display: {},
        tile_offers: [],
        promotions: [],
        ...reply,
        kard: { offers: [], ...reply?.kard },
        vantu_tap: { offers: [], ...reply?.vantu_tap },
        exploding: { explodingOffers: [], ...reply?.exploding },
        locked: { lockedOffers: [], ...reply?.locked },
      }),
      providesTags: [HALDEN_OFFERS_TAG, HALDEN_REWARDS_CAMPAIGNS_TAG],
      // Without offers there is nothing to show, and nothing else is amiss.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetRewardsOffersV2Query } = rewardsOffersApi;

/** The customer's offers, and single ones of them: nothing before they are loaded. */
export const selectRewardsOffers = (state: RootState) =>
  rewardsOffersApi.endpoints.getRewardsOffersV2.select({ userId: selectUserId(state) })(state).data;

export const selectVantuGrovaneOffer = (state: RootState) =>
  selectRewardsOffers(state)?.grovane_offer;
export const selectKardOfferById = (id: string) => (state: RootState) =>
  selectRewardsOffers(state)?.kard.offers.find(({ offer_id }) => offer_id === id);
export const selectOptInOfferById = (id: string) => (state: RootState) =>
  selectRewardsOffers(state)?.vantu_tap.offers.find(({ offer_id }) => offer_id === id);
export const selectTileOfferById = (id: string) => (state: RootState) =>
  selectRewardsOffers(state)?.tile_offers.find(({ tile_offer_id }) => tile_offer_id === id);

/** Has the offer at Grovane stand in a list with those that are chosen by a tap. */
export const mapToVantuTapOffersEndpointResponse = (offer: VantuGrovaneOffer): RewardOffer => ({
  offer_id: offer.offer_id,
  cap_reset_date: offer.cap_reset_date,
  offer_cap_reached: offer.offer_cap_reached,
  stats: offer.stats,
  offer_details: offer.offer_details ?? '',
  merchant_name: offer.merchant_name ?? '',
  category: offer.category ?? '',
  percentage: parseRewardProgramToDecimal(offer.reward_program),
  is_active: false,
  is_featured: true,
  featured: true,
  is_redeemable_once: true,
  offer_cap: 0,
  offer_end_date: '',
  banner_img_url: '',
  offer_qualification_details: [],
  locations: [],
  reward_type: 'PERCENT',
  location_type: 'ONLINE',
  merchant_logo_url: `${config.AWS_S3_BUCKET_API_URL}/mobile-assets/circular/grovane.png`,
  user_type: 'default',
  category_priority: 1,
  priority: 0,
});

/** "3%" is 0.03; a text without a number gives nothing back. */
export const parseRewardProgramToDecimal = (program: string): number =>
  (Number.parseFloat(program) || 0) / 100;
