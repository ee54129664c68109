import { useEffect } from 'react';
import { baseLogger, type LogContext } from '@/core/logger/baseLogger';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import type { MonitoringClient } from '@/platform/MonitoringClient';

const logger = baseLogger.extend('Monitoring');

/** Where the share of sessions to follow, in percent, waits for the next start. */
export const SAMPLE_RATE_KEY = 'DATADOG_RUM_SAMPLE_RATE';

let view = { name: '', startedAt: Date.now() };

/** Told by the share that the last run's flag left. */
const isSessionFollowed = getItemFromAsyncStorage(SAMPLE_RATE_KEY).then(
  (rate) => Math.random() * 100 < Number(rate),
  () => false,
);

/** No monitoring service is connected, so what it would hear goes to the log. */
const monitoringClient: MonitoringClient = {
  startView(name) {
    view = { name, startedAt: Date.now() };
    follow('View started', { view: name });
  },
  addTiming(name) {
    follow('View timing', { view: view.name, name, ms: Date.now() - view.startedAt });
  },
  addError({ message, stack, source }) {
    logger.error(message, { view: view.name, stack, source });
  },
};

function follow(message: string, context: LogContext) {
  isSessionFollowed.then(
    (isFollowed) => isFollowed && logger.info(message, context),
    () => undefined,
  );
}

/** The handle of real-user monitoring. */
export const DdRum = {
  addTiming: (name: string): void => monitoringClient.addTiming(name),
};

/** Tells monitoring which screen is now in view. */
export const datadogScreenTracking = (routeName: string): void =>
  monitoringClient.startView(routeName);

type NavigationRef = { getCurrentRoute(): { name: string } | undefined };

/** Gives what the navigation container calls once it's ready: it reports the first screen. */
export const useDataDogTracking = (navigationRef: NavigationRef) => () => {
  const route = navigationRef.getCurrentRoute();
  if (route) datadogScreenTracking(route.name);
};

export const trackError = (message: string, stack: string, source: string): void =>
  monitoringClient.addError({ message, stack, source });

/** Tells monitoring when the start of the app has come to the calling component. */
export function useTrackStartupEvent(taskName: string) {
  useEffect(() => DdRum.addTiming(`StartupTask_${taskName}`), [taskName]);
}
