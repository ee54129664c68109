import type { AnalyticsProperties } from '@/platform/analytics/AnalyticsClient';
import { screenInBranch } from './branchAnalytics';
import { logger } from './logger';
import { getSegmentClient } from './segmentClient';

async function screen(screenName: string, properties?: AnalyticsProperties) {
  logger.debug('SCREEN call made', { screenName, properties });
  screenInBranch(screenName);
  await getSegmentClient().screen(screenName, { screenName, ...properties });
}

/** What the design system reports visits to screens and sheets through. */
export const useServiceScreen = () => screen;
