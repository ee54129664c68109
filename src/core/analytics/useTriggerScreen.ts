import { useCallback } from 'react';
import { type AnalyticsRoute, analyticsNameForRoute } from './analyticsNameForRoute';
import { useScreenLoadMiddlewareContext } from './useScreenLoadMiddlewareContext';

/** Reports the visit to a route's screen, once what the screen shows has loaded. */
export function useTriggerScreen() {
  const middleware = useScreenLoadMiddlewareContext();
  return useCallback(
    (route: AnalyticsRoute) => middleware.current.signalScreen(analyticsNameForRoute(route)),
    [middleware],
  );
}
