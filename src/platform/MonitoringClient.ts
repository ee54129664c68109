export type MonitoredError = { message: string; stack: string; source: string };

/** The service that hears how long screens take and what breaks on customers' devices. */
export interface MonitoringClient {
  startView(name: string): void;
  /** A named moment of the current view, so many milliseconds after its start. */
  addTiming(name: string, ms: number): void;
  addError(error: MonitoredError): void;
}

export type MonitoringService = {
  applicationId: string;
  clientToken: string;
  site: string;
  /** The share of sessions to follow, in percent. */
  sampleRate: number;
  /** The address of a service that is told in place of Datadog. */
  standIn?: string;
};
