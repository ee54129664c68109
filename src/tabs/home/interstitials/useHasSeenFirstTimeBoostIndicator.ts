import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** Whether the campaign has been announced to the customer on this device. */
export function useHasSeenFirstTimeBoostIndicator(campaignId?: string) {
  const userId = useAppSelector(selectUserId);
  return useSeenMarker(`${userId}-${campaignId}:SEEN_FIRST_TIME_BOOST_INDICATOR`);
}
