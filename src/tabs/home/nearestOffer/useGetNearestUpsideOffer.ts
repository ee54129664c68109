import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { scheduleNotificationIn } from '@/core/notifications/scheduleNotificationIn';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetAndParseFromAsyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FIVE_MIN_IN_SECONDS } from '@/core/time/timeConstants';
import type { UpsideOffer } from '@/domain/rewards/offers/endpoints';
import type { NearestOffers } from '@/domain/rewards/offers/useNearestUpsideOffers';
import { canOpenOffers, linkToOffer } from './offerLink';
import {
  type NearestOfferReminder,
  nearestOfferReminderKey,
} from './useCanShowNotificationForUpside';
import './strings';

/**
 * Reminds the customer of an offer in five minutes: of gas the first time, of the other from then
 * on. Screens give it offers only while `useCanShowNotificationForUpside` allows.
 */
export function useGetNearestUpsideOffer({ gasOffer, nonGasOffer }: NearestOffers) {
  const key = nearestOfferReminderKey(useAppSelector(selectUserId));
  const { data, isLoading } = useGetAndParseFromAsyncStorage<NearestOfferReminder>(key);
  const offer = gasOffer && !data?.lastNotificationTimestamp ? gasOffer : nonGasOffer;
  useFocusEffect(
    useCallback(() => {
      if (offer && !isLoading && canOpenOffers()) void remindOf(offer, key);
    }, [offer, isLoading, key]),
  );
}

async function remindOf({ offer_id, offer_category }: UpsideOffer, key: string) {
  const reminder: NearestOfferReminder = { lastNotificationTimestamp: new Date().toISOString() };
  const isGas = offer_category === 'GAS';
  const notificationId = await scheduleNotificationIn(
    FIVE_MIN_IN_SECONDS,
    templateTs1(isGas ? 'nearestGasOfferNotificationTitle' : 'nearestNonGasOfferNotificationTitle'),
    templateTs1(
      isGas ? 'nearestGasOfferNotificationSubtitle' : 'nearestNonGasOfferNotificationSubtitle',
    ),
    'upside-rewards',
    linkToOffer(offer_id),
  );
  // A refused reminder doesn't use up the week.
  if (notificationId) await setItemInAsyncStorage(key, JSON.stringify(reminder));
}
