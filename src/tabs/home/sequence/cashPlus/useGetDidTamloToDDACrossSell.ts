import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** Whether the customer came to the checking account from the wallet. */
export function useGetDidTamloToDDACrossSell() {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<boolean>(
    `${userId}:DID_DDA_CROSS_SELL`,
  );
  return { isLoading, didTamloToDDACrossSell: data };
}
