import { useAppSelector } from '@/core/store/hooks';
import { selectFeatureUserCanViewUpsideGasRewards } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useGetGeoLocation } from '@/domain/rewards/useGetGeoLocation';
import { useMayRemind, useRemind } from '@/tabs/home/nearestOffer/NearestOffer';

/** Brings the first reminder of cash back nearby, for which it may ask customers where they are. */
export const NearestOfferOnDiscover = () =>
  useAppSelector(selectFeatureUserCanViewUpsideGasRewards) ? <Reminder /> : null;

function Reminder() {
  const mayRemind = useMayRemind('discover');
  useGetGeoLocation({ skip: !mayRemind });
  useRemind(mayRemind);
  return null;
}
