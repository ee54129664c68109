import { selectFeatureUserCanViewUpsideGasRewards } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useNearestUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { useGetGeoLocation } from '@/domain/rewards/useGetGeoLocation';
import {
  canOpenOffers,
  useCanShowNotificationForUpside,
  useGetNearestUpsideOffer,
} from './useGetNearestUpsideOffer';
import { useGetUserLocationForHomeUpsideOffer } from './useGetUserLocationForHomeUpsideOffer';

/** Home's weekly reminder of cash back nearby, for customers who can get it. Draws nothing. */
export const NearestOffer = () =>
  useAppSelector(selectFeatureUserCanViewUpsideGasRewards) ? <Reminder /> : null;

/** The same on "Discover", which brings the first reminder and may ask the customer where they are. */
export const NearestOfferOnDiscover = () =>
  useAppSelector(selectFeatureUserCanViewUpsideGasRewards) ? <FirstReminder /> : null;

function Reminder() {
  useGetUserLocationForHomeUpsideOffer();
  useRemind(useMayRemind('home'));
  return null;
}

function FirstReminder() {
  const mayRemind = useMayRemind('discover');
  useGetGeoLocation({ skip: !mayRemind });
  useRemind(mayRemind);
  return null;
}

function useMayRemind(screen: string): boolean {
  const { canShowNotification, isLoading } = useCanShowNotificationForUpside(screen);
  return canShowNotification && !isLoading && canOpenOffers();
}

/** The position leaves the device only when a reminder can come of it. */
const useRemind = (mayRemind: boolean) =>
  useGetNearestUpsideOffer(useNearestUpsideOffers({ skip: !mayRemind }));
