import type { ApiStore } from '@/core/api/baseQuery/commands';
import { readNow } from '@/core/api/baseQuery/commands';
import { HALDEN_OFFERS_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { type Coordinates, selectUserId } from '@/core/store/slices/userSlice';
import {
  type KardAttribution,
  OFFERS_BASE_URL,
  OFFERS_PATHS,
  type UpsideClaim,
  type VantuTapChoice,
} from './endpoints';
import { rewardsOffersApi } from './rewardsOffersApi';
import { positionQuery, upsideOffersApi } from './upsideOffersApi';

/** Around which place the offer was found; only there the back end lists it. */
type Found = { near: Coordinates };

async function isClaimed(store: ApiStore, near: Coordinates, offerId: string): Promise<boolean> {
  const args = { userId: selectUserId(store.getState()), q: positionQuery(near) };
  const offers = await readNow(store, upsideOffersApi.endpoints.getUpsideOffers, args);
  return offers.some(({ offer_id, isActive }) => offer_id === offerId && isActive);
}

const urlOf = (path: string) => `/${OFFERS_BASE_URL}${path}`;

/** They end once the offers show the change, so that callers needn't ask for them. */
export const offerCommands = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    claimUpsideOffer: build.mutation<void, UpsideClaim & Found>({
      query: ({ near, ...body }) => ({
        url: urlOf(OFFERS_PATHS.CLAIM_UPSIDE_OFFER),
        method: 'POST',
        body,
        touches: [HALDEN_OFFERS_TAG],
        isDone: (store) => isClaimed(store, near, body.upside_offer_id),
        mustShow: true,
      }),
      // The offer's sheet says why, above all that it was the last one for today.
      extraOptions: { showErrorModal: false },
    }),
    unclaimUpsideOffer: build.mutation<void, Pick<UpsideClaim, 'upside_offer_id'> & Found>({
      query: ({ near, ...body }) => ({
        url: urlOf(OFFERS_PATHS.UNCLAIM_UPSIDE_OFFER),
        method: 'POST',
        body,
        touches: [HALDEN_OFFERS_TAG],
        isDone: async (store) => !(await isClaimed(store, near, body.upside_offer_id)),
        mustShow: true,
      }),
      extraOptions: { showErrorModal: false },
    }),
    chooseVantuTapOffer: build.mutation<void, VantuTapChoice>({
      query: (body) => ({
        url: urlOf(OFFERS_PATHS.VANTU_TAP_OFFER),
        method: 'PUT',
        body,
        touches: [HALDEN_OFFERS_TAG],
        isDone: async (store) => {
          const args = { userId: selectUserId(store.getState()) };
          const { getRewardsOffersV2 } = rewardsOffersApi.endpoints;
          const { vantu_tap } = await readNow(store, getRewardsOffersV2, args);
          return vantu_tap.offers.some(
            ({ offer_id, is_active = false }) =>
              offer_id === body.offer_id && is_active === body.is_active,
          );
        },
        mustShow: true,
      }),
    }),
    createKardAttribution: build.mutation<void, KardAttribution>({
      query: (body) => ({ url: urlOf(OFFERS_PATHS.KARD_ATTRIBUTIONS), method: 'POST', body }),
      // Customers never asked for it.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useClaimUpsideOfferMutation,
  useUnclaimUpsideOfferMutation,
  useChooseVantuTapOfferMutation,
  useCreateKardAttributionMutation,
} = offerCommands;
