import { monitoringClient } from './monitoringClient';

/** Tells monitoring which screen is now in view. */
export const datadogScreenTracking = (routeName: string): void =>
  monitoringClient.startView(routeName);
