import { useEffect } from 'react';
import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { baseLogger, type LogContext } from '@/core/logger/baseLogger';
import { withoutQueries } from '@/core/logger/fitForLog';
import { playedPartnerUrl } from '@/core/settings/environment';
import { neededInBrowsers } from '@/core/settings/settings';
import { getItemFromAsyncStorage } from '@/core/storage/asyncStorage';
import type { MonitoringClient } from '@/platform/MonitoringClient';

const logger = baseLogger.extend('Monitoring');

/** Where the share of sessions to follow, in percent, waits for the next start. */
export const SAMPLE_RATE_KEY = 'DATADOG_RUM_SAMPLE_RATE';

const standIn = playedPartnerUrl(STAND_IN_PATHS.MONITORING);

/** Datadog, for builds that reach it. */
export const datadog =
  process.env.EXPO_OS === 'web' && (standIn || neededInBrowsers.DATADOG_APPLICATION_ID)
    ? {
        applicationId: neededInBrowsers.DATADOG_APPLICATION_ID || 'stand-in',
        clientToken: neededInBrowsers.DATADOG_CLIENT_TOKEN || 'stand-in',
        site: neededInBrowsers.DATADOG_SITE || 'datadoghq.com',
        standIn,
      }
    : undefined;

let view = { name: '', startedAt: Date.now() };

/** The share of sessions that the last run's flag left. */
export const readSampleRate = () =>
  getItemFromAsyncStorage(SAMPLE_RATE_KEY).then(
    (rate) => Number(rate) || 0,
    () => 0,
  );

/** Where no service is reached, what it would hear goes to the log. */
async function openLog(): Promise<MonitoringClient> {
  const isFollowed = Math.random() * 100 < (await readSampleRate());
  const follow = (message: string, context: LogContext) => {
    if (isFollowed) logger.info(message, context);
  };
  return {
    startView: (name) => follow('View started', { view: name }),
    addTiming: (name, ms) => follow('View timing', { name, ms }),
    addError: () => {},
  };
}

/** Datadog's own client is too heavy to start the app with; until it's there, calls wait for it. */
export let setDatadog: (client: MonitoringClient) => void;
const client = datadog
  ? new Promise<MonitoringClient>((resolve) => {
      setDatadog = resolve;
    })
  : openLog();

const monitoringClient: MonitoringClient = {
  startView(name) {
    view = { name, startedAt: Date.now() };
    void client.then(({ startView }) => startView(name));
  },
  addTiming(name, ms) {
    void client.then(({ addTiming }) => addTiming(name, ms));
  },
  addError(error) {
    const { message, stack, source } = error;
    logger.error(message, { view: view.name, stack, source });
    void client.then(({ addError }) => addError({ ...error, message: withoutQueries(message) }));
  },
};

/** The handle of real-user monitoring. */
export const DdRum = {
  addTiming: (name: string): void => monitoringClient.addTiming(name, Date.now() - view.startedAt),
};

/** Tells monitoring which screen is now in view. Its times count from when the customer went there. */
export function datadogScreenTracking(routeName: string, startedAt = Date.now()): void {
  monitoringClient.startView(routeName);
  view.startedAt = startedAt;
}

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
