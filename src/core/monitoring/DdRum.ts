import { monitoringClient } from './monitoringClient';

/** The handle of real-user monitoring. */
export const DdRum = {
  addTiming: (name: string): void => monitoringClient.addTiming(name),
};
