import type { JsonMap } from '@segment/analytics-react-native';
import { getRandomValues } from 'expo-crypto';
import type { AnalyticsService, SegmentClient } from './analytics';

export async function openSegment({ key, standIn }: AnalyticsService): Promise<SegmentClient> {
  // The package makes ids as soon as it is imported, and phones' engines have no randomness of their own.
  globalThis.crypto ??= { getRandomValues } as Crypto;
  const { createClient } = await import('@segment/analytics-react-native');
  const client = createClient({
    writeKey: key,
    collectDeviceId: true,
    debug: false,
    flushAt: 5,
    trackAppLifecycleEvents: true,
    // Without any settings it would send nothing where Segment's own can't be had.
    defaultSettings: { integrations: { 'Segment.io': { apiKey: key } } },
    ...(standIn && {
      proxy: `${standIn}/v1/b`,
      cdnProxy: `${standIn}/v1/projects/${key}/settings`,
      allowInsecureProxy: true,
    }),
  });
  // What it is told before, it would book on whoever is there later.
  await new Promise<void>((resolve) => {
    client.isReady.onChange((isReady) => isReady && resolve());
  });
  const happenedAt =
    (at: Date) =>
    <Event>(event: Event) => ({ ...event, timestamp: at.toISOString() });

  return {
    track: (name, properties, at) => client.track(name, properties as JsonMap, happenedAt(at)),
    screen: (name, properties, at) => client.screen(name, properties as JsonMap, happenedAt(at)),
    async identify(userId, traits, at) {
      const { userId: before } = await client.userInfo.get(true);
      // Two customers of one phone aren't the same visitor, even if the first never signed out.
      if (before !== undefined && before !== userId) await client.reset();
      await client.identify(userId, traits as JsonMap, happenedAt(at));
    },
    alias: (newUserId, _, at) => client.alias(newUserId, happenedAt(at)),
    reset: () => client.reset(),
    getUserInfo: () => client.userInfo.get(true),
  };
}
