import { fitFields } from '@/core/logger/fitForLog';
import { config } from '@/core/settings/config';
import {
  type AnalyticsCall,
  type AnalyticsProperties,
  type AnalyticsUserInfo,
  createAnalyticsClient,
} from '@/platform/analytics';
import { analyticsMemory } from './analyticsMemory';
import { recordAnalyticsCall } from './recordAnalyticsCall';

type Send = (call: AnalyticsCall, user: Promise<AnalyticsUserInfo>, at: Date) => void;

/** What sends loads after the first screen; until then calls wait for it here. */
const waiting: Parameters<Send>[] = [];
let send: Send = (...call) => void waiting.push(call);

export function setAnalyticsSender(sender: Send) {
  send = sender;
  for (const call of waiting.splice(0)) send(...call);
}

const take: Parameters<typeof createAnalyticsClient>[0] = config.SEGMENT_WRITE_KEY
  ? (call, user) => send(call, user, new Date())
  : recordAnalyticsCall;

/** What customers have typed comes back in a refusal, and is none of the service's business. */
const client = createAnalyticsClient(
  (call, user) => take({ ...call, properties: fitFields(call.properties) }, user),
  analyticsMemory,
);

/** The one analytics client of the app. */
export const getSegmentClient = () => client;

export const setSegmentAnalyticsIdentity = (userId: string, traits: AnalyticsProperties) =>
  getSegmentClient().identify(userId, traits);

export const setSegmentAnalyticsAlias = (newUserId: string) => getSegmentClient().alias(newUserId);

export const resetSegmentAnalytics = () => getSegmentClient().reset();

export const followSegmentMemory = () => getSegmentClient().followMemory();

export const getSegmentAnalyticsUserInfo = () => getSegmentClient().getUserInfo();

export const getSegmentAnonymousIdFromUserInfo = (userInfo: AnalyticsUserInfo | undefined) =>
  userInfo?.anonymousId ?? '';
