import { usePricePolling } from '@/domain/marketData/usePricePolling';
import type { InvestPerformanceWindow } from './endpoints';
import { useGetPerformanceQuery } from './investAccountApi';

/** How the account did over a time, kept fresh; `liveData` is the latest of it. */
export function usePerformanceWindowPolling(
  account_id: string | undefined,
  window: InvestPerformanceWindow,
) {
  const performance = useGetPerformanceQuery(
    { account_id: account_id ?? '', window },
    { ...usePricePolling(), skip: !account_id },
  );
  return { ...performance, liveData: performance.currentData?.balance_history?.at(-1) };
}
