import { AnalyticsBrowser } from '@segment/analytics-next';
import { AppState } from 'react-native';
import type { AnalyticsService, SegmentClient } from './analytics';
import { getDeviceId } from './device/getDeviceId';
import { isIframe } from './os';
import { areSecureItemsInMemory } from './secureStorage/secureStorage';

/** What may be told of the browser. Segment would also like the page's address, in which tokens travel. */
const TOLD = ['device', 'library', 'locale', 'timezone', 'userAgent'];

export async function openSegment({ key, standIn }: AnalyticsService): Promise<SegmentClient> {
  const [client] = await AnalyticsBrowser.load(
    {
      writeKey: key,
      // Asked for these, Segment would also name foreign scripts to load.
      cdnSettings: { integrations: { 'Segment.io': { apiKey: key } }, metrics: { sampleRate: 0 } },
    },
    {
      // Neither cookies nor calls are kept, only the visitor, and in a partner's page not even that one: whoever signs
      // in there is somebody else than the browser's own customer, whose tabs may still be open.
      disableClientPersistence: true,
      user: {
        persist: true,
        storage: { stores: [areSecureItemsInMemory() ? 'memory' : 'localStorage'] },
      },
      // A link mustn't say who the customer is.
      useQueryString: false,
      integrations: {
        'Segment.io': {
          // The partner's page may take the app away at once after what it is told.
          deliveryStrategy: isIframe()
            ? { strategy: 'standard', config: { keepalive: true } }
            : { strategy: 'batching', config: { size: 5 } },
          // What an ad blocker stops it would keep for minutes, and measure anew with each call.
          httpConfig: { backoffConfig: { maxRetryCount: 4 } },
          ...(standIn && { apiHost: `${standIn.replace('http://', '')}/v1`, protocol: 'http' }),
        },
      },
    },
  );
  await client.addSourceMiddleware(({ payload, next }) => {
    const { context = {} } = payload.obj;
    payload.obj.context = Object.fromEntries(
      Object.entries(context).filter(([name]) => TOLD.includes(name)),
    );
    next(payload);
  });
  const device = { id: await getDeviceId() };
  const optionsOf = (timestamp: Date) => ({ timestamp, context: { device } });

  // Whom a call is about is settled at once; it goes out with others.
  const segment: SegmentClient = {
    async track(name, properties, at) {
      void client.track(name, properties, optionsOf(at));
    },
    async screen(name, properties, at) {
      void client.screen(name, properties, optionsOf(at));
    },
    async identify(userId, traits, at) {
      void client.identify(userId, traits, optionsOf(at));
    },
    async alias(newUserId, _, at) {
      void client.alias(newUserId, optionsOf(at));
    },
    async reset() {
      // Each tab forgets whoever signs out in one of them, and must do so once.
      if (client.user().id()) client.reset();
    },
    async getUserInfo() {
      const user = client.user();
      return {
        anonymousId: user.anonymousId() ?? undefined,
        userId: user.id() ?? undefined,
        traits: user.traits(),
      };
    },
  };
  reportUse(segment);
  return segment;
}

/** Tells when the app comes and goes, as the client for phones does by itself. */
function reportUse({ track }: SegmentClient) {
  const report = (name: string, properties = {}) => void track(name, properties, new Date());
  report('Application Opened', { from_background: false });
  AppState.addEventListener('change', (state) => {
    if (state === 'active') report('Application Opened', { from_background: true });
    if (state === 'background') report('Application Backgrounded');
  });
}
