import { useEffect, useEffectEvent, useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import { refreshTouched } from './traces/lookForTraces';

/**
 * For the page of an order, which says whether that is under way: while it is, the query of the order takes `polling`.
 * All that the order has changed is read anew once it no longer is, or when the page is left before that.
 */
export function useOrderPolling(type: 'crypto-order' | 'invest-order') {
  const store = useAppStore();
  const [isUnderWay, setIsUnderWay] = useState(false);
  const polling = usePricePolling();
  const refresh = useEffectEvent(() => refreshTouched(store, { type }));
  useEffect(() => (isUnderWay ? () => refresh() : undefined), [isUnderWay]);
  return {
    polling: isUnderWay ? polling : undefined,
    sayWhether(isNow: boolean) {
      if (isNow !== isUnderWay) setIsUnderWay(isNow);
    },
  };
}
