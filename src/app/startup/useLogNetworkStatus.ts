import { useEffect, useRef } from 'react';
import { logger } from '@/core/analytics/logger';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { getNetworkState, type NetworkState, onNetworkStateChange } from '@/platform/networkState';

const isReachable = ({ isInternetReachable }: NetworkState) => isInternetReachable ?? false;

/** Logs when the internet goes and comes back; what happens while the app is away doesn't count. */
export function useLogNetworkStatus() {
  const wasReachable = useRef(true);
  const isInForeground = useRef(true);

  useAppStateChange({
    onForeground() {
      isInForeground.current = true;
      getNetworkState().then(
        (state) => {
          wasReachable.current = isReachable(state);
        },
        () => {},
      );
    },
    onBackground() {
      isInForeground.current = false;
    },
  });

  useEffect(
    () =>
      onNetworkStateChange((state) => {
        const isReachableNow = isReachable(state);
        if (!isInForeground.current || isReachableNow === wasReachable.current) return;
        wasReachable.current = isReachableNow;
        logger.info(`App network status is ${isReachableNow ? 'connected' : 'disconnected'}`);
      }),
    [],
  );
}
