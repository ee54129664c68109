import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetAndParseFromAsyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { mayRemindOfNearestOffer } from './mayRemindOfNearestOffer';

/** When the customer was last reminded of an offer nearby. */
export type NearestOfferReminder = { lastNotificationTimestamp?: string };

export const nearestOfferReminderKey = (userId: string) =>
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
