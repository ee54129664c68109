import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { CASH_CONTROL_IDS } from './cashControlIds';
import { useGetCashControlItemPromoTag } from './useGetCashControlItemPromoTag';

/** The promotions that run now. One that runs again later has another id. */
export function useGetCashControlItemActivePromoIds(options?: { skip?: boolean }): string[] {
  const { getItemPromoTagById } = useGetCashControlItemPromoTag(options);
  return CASH_CONTROL_IDS.map(getItemPromoTagById)
    .filter((tag) => tag !== undefined)
    .map(({ campaignId, endTime }) => `${campaignId}-${endTime}`);
}

/** Whether the menu has promotions that the customer hasn't seen. */
export function useShowCashControlFireIcon(options?: { skip?: boolean }) {
  const key = `${useAppSelector(selectUserId)}:SEEN_CASH_CONTROL_PROMOS`;
  const activeIds = useGetCashControlItemActivePromoIds(options);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<string[]>(key);
  const seenIds = Array.isArray(data) ? data : [];
  return {
    shouldShowFireIcon: isLoading ? undefined : activeIds.some((id) => !seenIds.includes(id)),
    markPromosAsSeen() {
      // What isn't read yet must not be lost.
      if (isLoading) return;
      void setItemInAsyncStorage(key, JSON.stringify([...new Set([...seenIds, ...activeIds])]));
    },
  };
}
