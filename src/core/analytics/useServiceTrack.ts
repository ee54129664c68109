import type { AnalyticsProperties } from '@/platform/analytics/AnalyticsClient';
import { logger } from './logger';
import { getSegmentClient } from './segmentClient';

async function track(name: string, properties?: AnalyticsProperties) {
  logger.debug('TRACK call made', { name, properties });
  await getSegmentClient().track(name, { ...properties });
}

/** What the design system's components report through: it sends their own properties only. */
export const useServiceTrack = () => track;
