import { useEffect } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger, type LogContext } from '@/core/logger/baseLogger';
import { DdRum } from './monitoring';

type Tracker = { startedAt: number; context?: LogContext; stopManually: boolean };

const logger = baseLogger.extend('Time Tracking');
const trackers = new Map<string, Tracker>();

type StartRequest = {
  key: string;
  context?: LogContext;
  /** Otherwise the next screen ends it. */
  stopManually?: boolean;
};

/** Begins to time something. What is timed already goes on, so that the time covers the whole wait. */
export function startTimeTracking({ key, context, stopManually = false }: StartRequest) {
  if (!trackers.has(key)) trackers.set(key, { startedAt: Date.now(), context, stopManually });
}

/** Ends the timing and reports it; without a start there is nothing to report. */
export function stopTimeTracking({ key, context }: { key: string; context?: LogContext }) {
  const tracker = trackers.get(key);
  if (!tracker) return;
  trackers.delete(key);
  DdRum.addTiming(key);
  const ms = Date.now() - tracker.startedAt;
  logger.info(`${key} took ${ms} ms`, { ...tracker.context, ...context, key, ms });
}

/** For the moment when a new screen shows. */
export function stopAutoTimeTrackers() {
  for (const [key, { stopManually }] of trackers) {
    if (!stopManually) stopTimeTracking({ key });
  }
}

const stop = (key: string, context?: LogContext) => stopTimeTracking({ key, context });

const timeTracker = {
  /** Times an action up to the next screen, unless it is stopped before. */
  startTimeTracking: (key: string, context?: LogContext) => startTimeTracking({ key, context }),
  stopTimeTracking: stop,
  /** Ends what another screen began. */
  stopManualTimeTracking: stop,
};

export const useTimeTracker = () => timeTracker;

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
