import { createUuid } from '@/platform/uuid/createUuid';
import type { AnalyticsCall } from './AnalyticsCall';
import type { AnalyticsClient, AnalyticsUserInfo } from './AnalyticsClient';

/** For a build that reaches no analytics service: each call goes to the given function instead. */
export function createLocalAnalyticsClient(take: (call: AnalyticsCall) => void): AnalyticsClient {
  let user: AnalyticsUserInfo = { anonymousId: createUuid() };
  return {
    async track(name, properties) {
      take({ type: 'track', name, properties });
    },
    async screen(name, properties) {
      take({ type: 'screen', name, properties });
    },
    async identify(userId, traits) {
      user = { ...user, userId, traits };
      take({ type: 'identify', name: userId, properties: traits });
    },
    async alias(newUserId) {
      user = { ...user, userId: newUserId };
      take({ type: 'alias', name: newUserId, properties: {} });
    },
    async reset() {
      user = { anonymousId: createUuid() };
      take({ type: 'reset', name: '', properties: {} });
    },
    getUserInfo: async () => user,
  };
}
