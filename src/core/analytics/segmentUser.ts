/*
 * Passes who the customer is to the shared Segment client, which queues these calls with tracks
 * and screens, so that an identify reaches the service before a later track. Reading the user info
 * waits for the calls queued before it.
 */
import type { AnalyticsProperties, AnalyticsUserInfo } from '@/platform/analytics/AnalyticsClient';
import { getSegmentClient } from './segmentClient';

export const setSegmentAnalyticsIdentity = (userId: string, traits: AnalyticsProperties) =>
  getSegmentClient().identify(userId, traits);

export const setSegmentAnalyticsAlias = (newUserId: string) => getSegmentClient().alias(newUserId);

export const resetSegmentAnalytics = () => getSegmentClient().reset();

export const getSegmentAnalyticsUserInfo = () => getSegmentClient().getUserInfo();

export const getSegmentAnonymousIdFromUserInfo = (userInfo: AnalyticsUserInfo | undefined) =>
  userInfo?.anonymousId ?? '';
