import type { AnalyticsRoute } from '@/core/analytics/analyticsNameForRoute';
import { useStartScreenVisit } from '@/core/analytics/useStartScreenVisit';
import { useTriggerScreen } from '@/core/analytics/useTriggerScreen';

/** Records a visit to a route's screen in the store, the log and analytics. */
export function useAnalyticsRoute() {
  const startScreenVisit = useStartScreenVisit();
  const triggerScreen = useTriggerScreen();
  return (route: AnalyticsRoute) => {
    startScreenVisit(route);
    triggerScreen(route);
  };
}
