import { useEffect, useEffectEvent, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import { refreshTouched } from './traces/lookForTraces';

/**
 * For the page of an order, which says whether that is under way: while it is, the query of the order takes `polling`.
 * All that the order has changed is read anew once it no longer is, and when the page is left: it follows a little later.
 */
export function useOrderPolling(type: 'crypto-order' | 'invest-order') {
  const store = useAppStore();
  const [isUnderWay, setIsUnderWay] = useState(false);
  const polling = usePricePolling();
  const refresh = useEffectEvent(() => refreshTouched(store, { type }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: it runs when that changes
  useEffect(() => () => refresh(), [isUnderWay]);
  return {
    polling: isUnderWay ? polling : undefined,
    sayWhether(isNow: boolean) {
      if (isNow !== isUnderWay) setIsUnderWay(isNow);
    },
  };
}
