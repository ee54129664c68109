import { monitoringClient } from './monitoringClient';

export const trackError = (message: string, stack: string, source: string): void =>
  monitoringClient.addError({ message, stack, source });
