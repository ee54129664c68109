export type AttributionEvent = {
  name: string;
  alias: string;
  contentItems: unknown[];
  customData: Record<string, unknown>;
};

/** The service that tells which advertisement brought a customer. */
export interface AttributionClient {
  logEvent(event: AttributionEvent): Promise<void>;
}
