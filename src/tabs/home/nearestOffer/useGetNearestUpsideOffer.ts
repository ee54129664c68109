import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { canBeHandledByApp } from '@/core/links/canBeHandledByApp';
import { scheduleNotificationIn } from '@/core/notifications/raiseNotification';
import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FIVE_MIN_IN_SECONDS, WEEK_IN_MS } from '@/core/time/timeConstants';
import type { UpsideOffer } from '@/domain/rewards/endpoints';
import type { NearestOffers } from '@/domain/rewards/upsideOffersApi';
import './strings';

/** When the customer was last reminded of an offer nearby. */
type NearestOfferReminder = { lastNotificationTimestamp?: string };

const nearestOfferReminderKey = (userId: string) =>
  `${userId}:NEAREST_UPSIDE_OFFER_NOTIFICATION_DATA`;

/** Whether a screen may remind the customer of an offer nearby. */
export function useCanShowNotificationForUpside(screen: string) {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<NearestOfferReminder>(
    nearestOfferReminderKey(userId),
  );
  const canShowNotification = mayRemindOfNearestOffer(screen, data?.lastNotificationTimestamp);
  return { canShowNotification, isLoading };
}

const HOME = 'home';

/** Once a week at most; the first reminder never comes from the home screen. */
export function mayRemindOfNearestOffer(screen: string, lastReminder?: string): boolean {
  const last = lastReminder ? Date.parse(lastReminder) : Number.NaN;
  return Number.isNaN(last) ? screen !== HOME : Date.now() - last >= WEEK_IN_MS;
}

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
      // Nobody is reminded of an offer that the app has no screen for.
      if (offer && !isLoading && canBeHandledByApp(OFFER_PATH)) void remindOf(offer, key);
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

export const OFFER_PATH = '/link/rewards/upside-offer';

const linkToOffer = (offerId: string) => `${OFFER_PATH}?id=${encodeURIComponent(offerId)}`;
