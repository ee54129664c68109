import { createUuid } from '@/platform/createUuid';

export type AnalyticsProperties = Record<string, unknown>;

export type AnalyticsUserInfo = {
  anonymousId?: string;
  userId?: string;
  traits?: AnalyticsProperties;
};

/** The service that counts screen visits and what customers do. */
interface AnalyticsClient {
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

/** One call to an analytics service, as it would have been sent. */
export type AnalyticsCall = {
  type: 'track' | 'screen' | 'identify' | 'alias' | 'reset' | 'attribution';
  name: string;
  properties: Record<string, unknown>;
};

/** Knows whom the calls are about, and hands each to the given function, which sends or records it. */
export function createAnalyticsClient(
  take: (call: AnalyticsCall, user: AnalyticsUserInfo) => void,
): AnalyticsClient {
  let user: AnalyticsUserInfo = { anonymousId: createUuid() };
  return {
    async track(name, properties) {
      take({ type: 'track', name, properties }, user);
    },
    async screen(name, properties) {
      take({ type: 'screen', name, properties }, user);
    },
    async identify(userId, traits) {
      user = { ...user, userId, traits };
      take({ type: 'identify', name: userId, properties: traits }, user);
    },
    async alias(newUserId) {
      const before = user;
      user = { ...user, userId: newUserId };
      take({ type: 'alias', name: newUserId, properties: {} }, before);
    },
    async reset() {
      user = { anonymousId: createUuid() };
      take({ type: 'reset', name: '', properties: {} }, user);
    },
    getUserInfo: async () => user,
  };
}
