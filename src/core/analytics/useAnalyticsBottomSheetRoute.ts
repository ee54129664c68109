import { useCallback } from 'react';
import type { AnalyticsProperties } from '@/platform/analytics/AnalyticsClient';
import type { AnalyticsRoute } from './analyticsNameForRoute';
import { useAnalyticsScreen } from './useAnalyticsScreen';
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
