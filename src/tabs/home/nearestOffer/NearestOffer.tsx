import { useCanBeHandledByApp } from '@/core/links/canBeHandledByApp';
import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureUserCanViewUpsideGasRewards } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useNearestUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import {
  OFFER_PATH,
  useCanShowNotificationForUpside,
  useGetNearestUpsideOffer,
} from './useGetNearestUpsideOffer';
import { useGetUserLocationForHomeUpsideOffer } from './useGetUserLocationForHomeUpsideOffer';

/** Home's weekly reminder of cash back nearby, for customers who can get it. Draws nothing. */
export const NearestOffer = () =>
  useAppSelector(selectFeatureUserCanViewUpsideGasRewards) ? <Reminder /> : null;

function Reminder() {
  useGetUserLocationForHomeUpsideOffer();
  useRemind(useMayRemind('home'));
  return null;
}

export function useMayRemind(screen: string): boolean {
  const { canShowNotification, isLoading } = useCanShowNotificationForUpside(screen);
  const canBeHandledByApp = useCanBeHandledByApp();
  return canShowNotification && !isLoading && canBeHandledByApp(OFFER_PATH);
}

/** The position leaves the device only when a reminder can come of it. */
export const useRemind = (mayRemind: boolean) =>
  useGetNearestUpsideOffer(useNearestUpsideOffers({ skip: !mayRemind }));
