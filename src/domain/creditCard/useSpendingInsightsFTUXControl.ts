import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** Whether the customer was introduced to the spending insights on this device, and when. */
export function useSpendingInsightsFTUXControl() {
  const key = `${useAppSelector(selectUserId)}:SEEN_CRCD_SPENDING_INSIGHTS_FTUX`;
  const { data, isLoading } = useGetAndParseFromAsyncStorage<unknown>(key);
  const seenDate = typeof data === 'number' ? new Date(data) : null;
  return {
    isFirstTime: !seenDate,
    isLoading,
    seenDate,
    markAsSeen: () => void setItemInAsyncStorage(key, String(Date.now())),
  };
}
