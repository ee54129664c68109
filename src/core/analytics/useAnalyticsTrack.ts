/*
 * Reports events to the attribution service, which takes those on its own short list, and to
 * Segment, which gets the page and the visit id too. The press wrapper builds on the tracker and
 * adds ": Clicked" to the name.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useLazySelector } from '@/core/store/hooks';
import { selectScreenEventId } from '@/core/store/slices/analyticsSlice';
import type { AnalyticsProperties } from '@/platform/analytics';
import { analyticsNameForRoute } from './analyticsNameForRoute';
import { trackInBranch } from './branchAnalytics';
import { logger } from './logger';
import { getSegmentClient } from './segmentClient';

/** Reports what a customer did, with the page and the screen visit in which it happened. */
export function useAnalyticsTrack() {
  // Read from the context itself, as `useRoute` throws outside a screen; here a missing route is
  // reported as "OutsideNavigation".
  const route = useContext(NavigationRouteContext);
  const page = route && analyticsNameForRoute(route);
  const getScreenEventId = useLazySelector(selectScreenEventId);

  return useCallback(
    async (name: string, properties?: AnalyticsProperties) => {
      // Asked for when the event happens, not at render.
      const screenEventId = page && getScreenEventId();
      const screenName = page ?? 'OutsideNavigation';
      logger.debug('TRACK call made', { name, properties, screenName, screenEventId });
      trackInBranch(name);
      // The two members after the spread win over properties of the same name from the caller.
      await getSegmentClient().track(name, {
        ...properties,
        Page: screenName,
        ScreenVisit: screenEventId,
      });
    },
    [page, getScreenEventId],
  );
}

type AnalyticsPair = [name: string, properties?: AnalyticsProperties];

/** The handler, reporting each press before it runs; nothing where there is no handler. */
export function useClickAnalytics<Args extends unknown[], Result>(
  analytics?: AnalyticsPair,
  handler?: (...args: Args) => Result,
) {
  const track = useAnalyticsTrack();
  const trackAndHandle = useCallback(
    (...args: Args) => {
      // The tracker runs up to its first await before the handler starts, so a handler that
      // navigates doesn't change the visit reported.
      if (analytics) void track(`${analytics[0]}: Clicked`, analytics[1]);
      return handler?.(...args) as Result;
    },
    [analytics, handler, track],
  );
  return handler && trackAndHandle;
}
