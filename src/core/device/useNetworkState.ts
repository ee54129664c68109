import { useEffect, useState } from 'react';
import {
  getNetworkState,
  type NetworkState,
  onNetworkStateChange,
} from '@/platform/network/networkState';

/** How the device is connected, as it changes; absent until that is known. */
export function useNetworkState(): NetworkState | undefined {
  const [state, setState] = useState<NetworkState>();
  useEffect(() => {
    // A change that comes in meanwhile is newer than the answer.
    getNetworkState().then(
      (first) => setState((current) => current ?? first),
      () => {},
    );
    return onNetworkStateChange(setState);
  }, []);
  return state;
}
