import { BOOLEAN_ASYNC_STORAGE_TRUE, setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** Customers who declined crypto aren't offered it again on this device. */
export function useCryptoWelcomePromoNotInterested() {
  const key = `${useAppSelector(selectUserId)}:CRYPTO_WELCOME_PROMO_NOT_INTERESTED`;
  const { data, isLoading } = useGetFromAsyncStorageQuery(key);
  return {
    isDismissed: data === BOOLEAN_ASYNC_STORAGE_TRUE,
    isLoading,
    markAsNotInterested: () => setItemInAsyncStorage(key, BOOLEAN_ASYNC_STORAGE_TRUE),
  };
}
