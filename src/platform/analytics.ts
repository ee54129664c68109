export type AnalyticsProperties = Record<string, unknown>;

export type AnalyticsUserInfo = {
  anonymousId?: string;
  userId?: string;
  traits?: AnalyticsProperties;
};

/** The service that counts screen visits and what customers do. */
export interface AnalyticsClient {
  track(name: string, properties: AnalyticsProperties): Promise<void>;
  screen(name: string, properties: AnalyticsProperties): Promise<void>;
  /** Ties what follows, and what this device did before, to a customer. */
  identify(userId: string, traits: AnalyticsProperties): Promise<void>;
  alias(newUserId: string): Promise<void>;
  /** Forgets the customer; what follows belongs to someone unknown. */
  reset(): Promise<void>;
  getUserInfo(): Promise<AnalyticsUserInfo>;
}

type AttributionEvent = {
  name: string;
  alias: string;
  contentItems: unknown[];
  customData: Record<string, unknown>;
};

/** The service that tells which advertisement brought a customer. */
export interface AttributionClient {
  logEvent(event: AttributionEvent): Promise<void>;
}

type CallType = 'track' | 'screen' | 'identify' | 'alias' | 'reset';

/** One call to an analytics service. */
export type AnalyticsCall = {
  type: CallType | 'attribution';
  name: string;
  properties: AnalyticsProperties;
};

export type AnalyticsService = {
  key: string;
  /** The address of a service that is told in place of Segment. */
  standIn?: string;
};

/**
 * Segment's own client. Each call tells when it happened, which may be long before the client was there, and
 * ends once the next one may follow.
 */
export type SegmentClient = Record<
  CallType,
  (name: string, properties: AnalyticsProperties, at: Date) => Promise<unknown>
> &
  Pick<AnalyticsClient, 'getUserInfo'>;
