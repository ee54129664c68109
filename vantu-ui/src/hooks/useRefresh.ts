import { useState } from 'react';

export interface RefreshOptions {
  /** May return a promise: the indicator then shows until it settles. */
  onRefresh?: () => unknown;
  /** Decides instead whether the indicator shows. */
  refreshing?: boolean;
}

export function useRefresh({ onRefresh, refreshing }: RefreshOptions) {
  const [isPending, setIsPending] = useState(false);
  const refresh = async () => {
    setIsPending(true);
    try {
      await onRefresh?.();
    } finally {
      setIsPending(false);
    }
  };
  return { isRefreshing: refreshing ?? isPending, refresh };
}
