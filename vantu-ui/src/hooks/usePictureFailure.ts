import { addNetworkStateListener } from 'expo-network';
import { useEffect, useState } from 'react';

/** Whether a picture couldn't be had; as soon as the device is back online it is worth another attempt. */
export function usePictureFailure() {
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!hasFailed) return;
    const listener = addNetworkStateListener(({ isInternetReachable }) => {
      if (!isInternetReachable) return;
      setHasFailed(false);
      setAttempt((last) => last + 1);
    });
    return () => listener.remove();
  }, [hasFailed]);

  return { hasFailed, attempt, fail: () => setHasFailed(true) };
}
