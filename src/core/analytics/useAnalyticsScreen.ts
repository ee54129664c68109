import { useCallback } from 'react';
import type { AnalyticsProperties } from '@/platform/analytics/AnalyticsClient';
import { screenInBranch } from './branchAnalytics';
import { logger } from './logger';
import { getSegmentClient } from './segmentClient';

/** Reports a visit to a screen that the main navigation doesn't report by itself. */
export function useAnalyticsScreen(extraProperties?: AnalyticsProperties) {
  return useCallback(
    (screenName: string, screenEventId: string) => {
      logger.debug('SCREEN call made', { screenName, screenEventId });
      void getSegmentClient().screen(screenName, { screenEventId, screenName, ...extraProperties });
      screenInBranch(screenName);
    },
    [extraProperties],
  );
}
