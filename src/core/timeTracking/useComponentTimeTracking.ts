import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { LogContext } from '@/core/logger/baseLogger';
import { startTimeTracking, stopTimeTracking } from './timeTrackers';

type ComponentTiming = { keyPrefix?: string; key: string; context?: LogContext };

/** Times how long the calling component is on screen, such as the skeleton of a card. */
export function useComponentTimeTracking({
  keyPrefix = 'SkeletonLoader',
  key,
  context,
}: ComponentTiming) {
  const latest = useLatestRef({ key: `${keyPrefix} - ${key}`, context });
  useEffect(() => {
    // Not ended by navigation, which reports the new screen only after its components have mounted.
    startTimeTracking({ ...latest.current, stopManually: true });
    return () => stopTimeTracking(latest.current);
  }, [latest]);
}
