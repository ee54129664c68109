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
