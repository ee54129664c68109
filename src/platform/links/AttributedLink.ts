/** What the attribution service knows of a link; names with a sign in front are its own. */
export type AttributionParams = Record<string, unknown>;

export type AttributedLink = { params?: AttributionParams; uri?: string | null; error?: unknown };

/** The service whose short links stand for others, and tell which advertisement they stood in. */
export interface AttributionLinks {
  init(): void;
  /** Hears of each link that the service has looked up, until what it gives back is called. */
  subscribe(listener: (link: AttributedLink) => void): () => void;
  /** Of the first link that ever led to the app. */
  getFirstReferringParams(): Promise<AttributionParams>;
  /** Has a link looked up; the answer goes to whoever subscribed. */
  openUrl(url: string): void;
}
