import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetUserCampaignsQuery } from './pointsApi';
import { useCanUserViewPoints } from './useCanUserViewPoints';

/** What the customer can earn points with; never asked for where points aren't shown. */
export function useUserCampaigns({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  return useGetUserCampaignsQuery(
    { userId, mode: 'EARN' },
    { skip: skip || !userId || !canViewPoints },
  );
}
