import { baseLogger, type LogContext } from '@/core/logger/baseLogger';
import { DdRum } from '@/core/monitoring/DdRum';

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
