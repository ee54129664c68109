import { useCallback } from 'react';
import type { AnalyticsProperties } from '@/platform/analytics';
import type { AnalyticsRoute } from './analyticsNameForRoute';
import { screenInBranch } from './branchAnalytics';
import { logger } from './logger';
import { getSegmentClient } from './segmentClient';
import { useStartScreenVisit } from './useStartScreenVisit';

/** Reports the screens of a bottom sheet that has a navigation of its own. */
export function useAnalyticsBottomSheetRoute(extraProperties: AnalyticsProperties) {
  const startScreenVisit = useStartScreenVisit();
  const screen = useAnalyticsScreen(extraProperties);
  return useCallback(
    (route: AnalyticsRoute) => {
      const { screenName, screenEventId } = startScreenVisit(route);
      screen(screenName, screenEventId);
    },
    [startScreenVisit, screen],
  );
}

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
