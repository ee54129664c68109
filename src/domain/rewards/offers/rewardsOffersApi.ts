import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  OFFERS_BASE_URL,
  OFFERS_PATHS,
  type UpsideOffer,
  type UpsideOffersReply,
} from './endpoints';

const rewardsOffersApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getUpsideOffers: build.query<UpsideOffer[], { userId: string; q: string }>({
      query: ({ userId, q }) => ({
        url: `/${OFFERS_BASE_URL}${OFFERS_PATHS.UPSIDE_OFFERS}`,
        params: { user_id: userId, q },
      }),
      transformResponse: ({ offers }: UpsideOffersReply) => offers,
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetUpsideOffersQuery } = rewardsOffersApi;
