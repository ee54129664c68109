export type MonitoredError = { message: string; stack: string; source: string };

/** The service that hears how long screens take and what breaks on customers' devices. */
export interface MonitoringClient {
  startView(name: string): void;
  /** A named moment of the current view. */
  addTiming(name: string): void;
  addError(error: MonitoredError): void;
}
