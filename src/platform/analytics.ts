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
  /** Takes over whom the calls are about from another tab, which has changed it. */
  followMemory(): void;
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

/** Keeps from one start to the next whom the calls are about. */
export type AnalyticsMemory = {
  recall(): Promise<AnalyticsUserInfo | undefined>;
  remember(user: AnalyticsUserInfo): Promise<void>;
};

/**
 * Knows whom the calls are about, and hands each to the given function, which sends or records it. Whom a
 * call is about may come later than the call, after a start for one.
 */
export function createAnalyticsClient(
  take: (call: AnalyticsCall, user: Promise<AnalyticsUserInfo>) => void,
  { recall, remember }: AnalyticsMemory,
): AnalyticsClient {
  let current: Promise<AnalyticsUserInfo> | undefined;
  const getUser = () => {
    current ??= recall().then((known) => known ?? become(createVisitor()));
    return current;
  };

  async function become(next: AnalyticsUserInfo) {
    await remember(next);
    return next;
  }

  return {
    async track(name, properties) {
      take({ type: 'track', name, properties }, getUser());
    },
    async screen(name, properties) {
      take({ type: 'screen', name, properties }, getUser());
    },
    async identify(userId, traits) {
      current = getUser().then((before) => {
        // Two customers of one device aren't the same visitor, even if the first never signed out.
        const isAnother = before.userId !== undefined && before.userId !== userId;
        return become({ ...(isAnother ? createVisitor() : before), userId, traits });
      });
      take({ type: 'identify', name: userId, properties: traits }, current);
    },
    async alias(newUserId) {
      const before = getUser();
      current = before.then((known) => become({ ...known, userId: newUserId }));
      take({ type: 'alias', name: newUserId, properties: {} }, before);
    },
    async reset() {
      current = getUser().then(() => become(createVisitor()));
      take({ type: 'reset', name: '', properties: {} }, current);
    },
    followMemory() {
      current = undefined;
    },
    getUserInfo: getUser,
  };
}

const createVisitor = (): AnalyticsUserInfo => ({ anonymousId: createUuid() });
