import { skipToken } from '@reduxjs/toolkit/query/react';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserCoordinates, selectUserId } from '@/core/store/slices/userSlice';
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

export type NearestOffers = { gasOffer?: UpsideOffer; nonGasOffer?: UpsideOffer };

/** The nearest offer on gas and the nearest on anything else, once the position is known. */
export function useNearestUpsideOffers({ skip }: { skip: boolean }): NearestOffers {
  const userId = useAppSelector(selectUserId);
  const coordinates = useAppSelector(selectUserCoordinates);
  const { currentData = [] } = useGetUpsideOffersQuery(
    skip || !userId || !coordinates ? skipToken : { userId, q: JSON.stringify(coordinates) },
    { refetchOnMountOrArgChange: true },
  );
  const offers = [...currentData].sort((a, b) => a.proximity - b.proximity);
  return {
    gasOffer: offers.find(({ offer_category }) => offer_category === 'GAS'),
    nonGasOffer: offers.find(({ offer_category }) => offer_category !== 'GAS'),
  };
}
