import type { MonitoringClient, MonitoringService } from './MonitoringClient';

/** Phones have none yet: the build of Datadog's module brings Gradle plugins that are too old for ours. */
export const openDatadog: ((service: MonitoringService) => MonitoringClient) | undefined =
  undefined;
