import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { PointsLedgerSummary } from '@/domain/points/endpoints';
import { getPointsToastMessage } from '@/domain/points/getPointsToastMessage';
import { usePointsSummary } from '@/domain/points/usePointsSummary';
import { growthOf, isToastMessageValid } from '@/domain/rewards/valueShowcase/toastRules';

/** The points that came in since this device last told of them; redeemed ones are no news. */
export function usePointsToastMessages() {
  const key = `${useAppSelector(selectUserId)}:LIFETIME_POINTS_VALUE_TOAST`;
  const stored = useGetAndParseFromAsyncStorage<PointsLedgerSummary>(key);
  const summary = usePointsSummary();
  const balance = summary.currentData?.available_balance;
  const lastSeen = stored.data?.available_balance;
  const difference = growthOf(balance ?? 0, lastSeen);
  return {
    isLoading: stored.isLoading || summary.isLoading,
    hasChanged: balance !== undefined && balance !== lastSeen,
    messages: [getPointsToastMessage({ difference })].filter(isToastMessageValid),
    /** Also a balance of zero: what is earned after it counts from there. */
    storeNewPointsValues: () =>
      void setItemInAsyncStorage(key, JSON.stringify({ available_balance: balance })),
  };
}
