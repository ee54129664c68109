import type { LogContext } from '@/core/logger/baseLogger';
import { startTimeTracking, stopTimeTracking } from './timeTrackers';

const stop = (key: string, context?: LogContext) => stopTimeTracking({ key, context });

const timeTracker = {
  /** Times an action up to the next screen, unless it is stopped before. */
  startTimeTracking: (key: string, context?: LogContext) => startTimeTracking({ key, context }),
  stopTimeTracking: stop,
  /** Ends what another screen began. */
  stopManualTimeTracking: stop,
};

export const useTimeTracker = () => timeTracker;
