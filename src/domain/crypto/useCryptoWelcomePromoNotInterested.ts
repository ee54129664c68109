import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** Customers who declined crypto aren't offered it again on this device. */
export function useCryptoWelcomePromoNotInterested() {
  const userId = useAppSelector(selectUserId);
  const marker = useSeenMarker(`${userId}:CRYPTO_WELCOME_PROMO_NOT_INTERESTED`);
  return {
    isDismissed: !marker.isFirstTime,
    isLoading: marker.isLoading,
    markAsNotInterested: marker.markAsSeen,
  };
}
