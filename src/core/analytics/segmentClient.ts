import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { fitFields } from '@/core/logger/fitForLog';
import { config } from '@/core/settings/config';
import { playedPartnerUrl } from '@/core/settings/environment';
import type {
  AnalyticsClient,
  AnalyticsProperties,
  AnalyticsUserInfo,
  SegmentClient,
} from '@/platform/analytics';
import { recordAnalyticsCall } from './recordAnalyticsCall';

const standIn = playedPartnerUrl(STAND_IN_PATHS.ANALYTICS);
export const segmentService = { key: standIn ? 'stand-in' : config.SEGMENT_WRITE_KEY, standIn };

/** Segment's own client is too heavy to start the app with; until it's there, calls wait for it. */
export let setSegment: (client: SegmentClient) => void;
const segment = new Promise<SegmentClient>((resolve) => {
  setSegment = resolve;
});

let lastCall: Promise<unknown> = segment;

/** One after the other, as each says whom the next ones are about. Nobody waits for them, nor fails with them. */
function take(type: 'track' | 'screen' | 'identify' | 'alias' | 'reset', name: string, given = {}) {
  // What customers have typed comes back in a refusal, and is none of the service's business.
  const properties = fitFields(given);
  if (!segmentService.key) return recordAnalyticsCall({ type, name, properties });
  const at = new Date();
  lastCall = lastCall
    .then(async () => (await segment)[type](name, properties, at))
    .catch(() => undefined);
}

const client: AnalyticsClient = {
  track: async (name, properties) => take('track', name, properties),
  screen: async (name, properties) => take('screen', name, properties),
  identify: async (userId, traits) => take('identify', userId, traits),
  alias: async (newUserId) => take('alias', newUserId),
  reset: async () => take('reset', ''),
  async getUserInfo() {
    if (!segmentService.key) return {};
    await lastCall;
    return (await segment).getUserInfo();
  },
};

/** The one analytics client of the app. */
export const getSegmentClient = () => client;

export const setSegmentAnalyticsIdentity = (userId: string, traits: AnalyticsProperties) =>
  getSegmentClient().identify(userId, traits);

export const setSegmentAnalyticsAlias = (newUserId: string) => getSegmentClient().alias(newUserId);

export const resetSegmentAnalytics = () => getSegmentClient().reset();

export const getSegmentAnalyticsUserInfo = () => getSegmentClient().getUserInfo();

export const getSegmentAnonymousIdFromUserInfo = (userInfo: AnalyticsUserInfo | undefined) =>
  userInfo?.anonymousId ?? '';
