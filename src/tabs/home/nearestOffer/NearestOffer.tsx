import { selectFeatureUserCanViewUpsideGasRewards } from '@/core/bankingUser/bankingFeatureSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useNearestUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import {
  canOpenOffers,
  useCanShowNotificationForUpside,
  useGetNearestUpsideOffer,
} from './useGetNearestUpsideOffer';
import { useGetUserLocationForHomeUpsideOffer } from './useGetUserLocationForHomeUpsideOffer';

/** Home's weekly reminder of cash back nearby, for customers who can get it. Draws nothing. */
export const NearestOffer = () =>
  useAppSelector(selectFeatureUserCanViewUpsideGasRewards) ? <Reminder /> : null;

function Reminder() {
  useGetUserLocationForHomeUpsideOffer();
  const { canShowNotification } = useCanShowNotificationForUpside('home');
  // The position leaves the device only when a reminder can come of it.
  const offers = useNearestUpsideOffers({ skip: !canShowNotification || !canOpenOffers() });
  useGetNearestUpsideOffer(offers);
  return null;
}
