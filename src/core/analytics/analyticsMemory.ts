import { keyValueStore } from '@/core/storage/asyncStorage';
import type { AnalyticsMemory } from '@/platform/analytics';
import { isIframe } from '@/platform/os';

const VISITOR_KEY = 'ANALYTICS_VISITOR';

/** What ties this device's visits together: two ids, nothing of the customer. A partner's page keeps nobody. */
export const analyticsMemory: AnalyticsMemory = {
  async recall() {
    if (isIframe()) return undefined;
    try {
      return JSON.parse((await keyValueStore.getItem(VISITOR_KEY)) ?? '') || undefined;
    } catch {
      return undefined;
    }
  },
  async remember({ anonymousId, userId }) {
    if (isIframe()) return;
    // What can't be kept still counts, until the app closes.
    await keyValueStore
      .setItem(VISITOR_KEY, JSON.stringify({ anonymousId, userId }))
      .catch(() => {});
  },
};
