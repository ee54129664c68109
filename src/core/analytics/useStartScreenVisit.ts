import { useCallback } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { screenEventPosted } from '@/core/store/slices/analyticsSlice';
import { createUuid } from '@/platform/createUuid';
import { type AnalyticsRoute, analyticsNameForRoute } from './analyticsNameForRoute';

/** Gives a visit its id, under which all that happens on the screen is reported, and names it in the log. */
export function useStartScreenVisit() {
  const dispatch = useAppDispatch();
  return useCallback(
    (route: AnalyticsRoute) => {
      const screenEventId = createUuid();
      const screenName = analyticsNameForRoute(route);
      dispatch(screenEventPosted({ id: screenEventId }));
      baseLogger.updateLoggingContext({ screen: screenName });
      return { screenEventId, screenName };
    },
    [dispatch],
  );
}
