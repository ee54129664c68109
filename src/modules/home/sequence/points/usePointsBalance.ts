import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetAndParseFromAsyncStorage';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { PointsLedgerSummary } from '@/modules/points/endpoints';
import { useGetPointsLedgerSummaryQuery } from '@/modules/points/pointsApi';
import { useCanUserViewPoints } from '@/modules/points/useCanUserViewPoints';

/** The customer's points, beside those that this device last told of. */
export function usePointsBalance() {
  const userId = useAppSelector(selectUserId);
  const skip = !useCanUserViewPoints();
  const key = `${userId}:LIFETIME_POINTS_VALUE_TOAST`;
  const lastSeen = useGetAndParseFromAsyncStorage<PointsLedgerSummary>(key, { skip });
  const { currentData, isError } = useGetPointsLedgerSummaryQuery({ userId }, { skip });
  const balance = skip ? undefined : currentData?.available_balance;
  return {
    isLoading: !skip && (lastSeen.isLoading || (balance === undefined && !isError)),
    balance,
    lastSeen: lastSeen.data?.available_balance,
    /** Also a balance of zero: what is earned after it counts from there. */
    markAsSeen: (available_balance: number) =>
      setItemInAsyncStorage(key, JSON.stringify({ available_balance })),
  };
}
