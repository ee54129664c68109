import { useEffect, useState } from 'react';
import { logger } from '@/core/analytics/logger';
import type { AppDispatch } from '@/core/store/createStore';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getNetworkState, type NetworkState, onNetworkStateChange } from '@/platform/networkState';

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

/** Raises the error modal, which blames the connection when there is none. */
export const showNetworkAwareError = () => async (dispatch: AppDispatch) => {
  const isReachable = await getNetworkState().then(
    (state) => state.isInternetReachable === true,
    () => false,
  );
  dispatch(
    showErrorModal(
      isReachable
        ? undefined
        : {
            headerText: templateTs1('connectionErrorModalHeader'),
            subheaderText: templateTs1('connectionErrorModalMessage'),
          },
    ),
  );
};

/** Notes how the device was connected when a request failed. */
export async function runNetworkConnectivityTest(): Promise<void> {
  try {
    const networkState = await getNetworkState();
    logger.info('Network connectivity test completed', { networkState });
  } catch (error) {
    logger.warn('Unable to run network connectivity test', { error });
  }
}
