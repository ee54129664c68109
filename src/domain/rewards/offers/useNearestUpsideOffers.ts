import { skipToken } from '@reduxjs/toolkit/query/react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserCoordinates, selectUserId } from '@/core/store/slices/userSlice';
import type { UpsideOffer } from './endpoints';
import { useGetUpsideOffersQuery } from './rewardsOffersApi';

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
