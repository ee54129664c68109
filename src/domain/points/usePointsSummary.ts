import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetPointsLedgerSummaryQuery } from './pointsApi';
import { useCanUserViewPoints } from './useCanUserViewPoints';

/** The customer's points; never asked for where points aren't shown. */
export function usePointsSummary() {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  return useGetPointsLedgerSummaryQuery({ userId }, { skip: !userId || !canViewPoints });
}
