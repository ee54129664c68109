import {
  type AnalyticsProperties,
  type AnalyticsUserInfo,
  createLocalAnalyticsClient,
} from '@/platform/analytics';
import { recordAnalyticsCall } from './recordAnalyticsCall';

const client = createLocalAnalyticsClient(recordAnalyticsCall);

/** The one analytics client of the app. */
export const getSegmentClient = () => client;

export const setSegmentAnalyticsIdentity = (userId: string, traits: AnalyticsProperties) =>
  getSegmentClient().identify(userId, traits);

export const setSegmentAnalyticsAlias = (newUserId: string) => getSegmentClient().alias(newUserId);

export const resetSegmentAnalytics = () => getSegmentClient().reset();

export const getSegmentAnalyticsUserInfo = () => getSegmentClient().getUserInfo();

export const getSegmentAnonymousIdFromUserInfo = (userInfo: AnalyticsUserInfo | undefined) =>
  userInfo?.anonymousId ?? '';
