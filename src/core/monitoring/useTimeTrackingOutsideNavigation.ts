import { createContext, useContext, useMemo } from 'react';
import type { LogContext } from '@/core/logger/baseLogger';
import { navigationRef } from '@/core/navigation/navigationRef';
import { startTimeTracking, stopTimeTracking } from './timeTrackers';

/** The service that times waits, for code above the screens. */
export const TimeTrackingContext = createContext({ startTimeTracking, stopTimeTracking });

/** Times waits that no single screen owns. Both functions keep their identity. */
export function useTimeTrackingOutsideNavigation() {
  const { startTimeTracking, stopTimeTracking } = useContext(TimeTrackingContext);
  const getRouteName = useTimeTrackingRouteName();
  return useMemo(
    () => ({
      // A moment later, so that a navigation begun by the same press has its new screen in view.
      startManualTimeTracking: (key: string, context?: LogContext) => {
        setTimeout(() => {
          const manualStartScreen = getRouteName();
          startTimeTracking({
            key,
            context: { ...context, manualStartScreen },
            stopManually: true,
          });
        });
      },
      stopManualTimeTracking: (key: string, context?: LogContext) => {
        setTimeout(() => {
          stopTimeTracking({ key, context: { ...context, manualStopScreen: getRouteName() } });
        });
      },
    }),
    [startTimeTracking, stopTimeTracking, getRouteName],
  );
}

const currentRouteName = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;

/** Gives the function that names the screen in view at the moment it is called. */
export const useTimeTrackingRouteName = () => currentRouteName;
