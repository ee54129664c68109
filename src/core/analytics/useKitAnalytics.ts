import { useMemo } from 'react';
import type { KitAnalytics } from 'vantu-ui/analytics/AnalyticsContext';
import { useLazySelector } from '@/core/store/hooks';
import { selectScreenEventId } from '@/core/store/slices/analyticsSlice';
import type { AnalyticsProperties } from '@/platform/analytics';
import { analyticsNameForRoute } from './analyticsNameForRoute';
import { screenInBranch } from './branchAnalytics';
import { logger } from './logger';
import { getSegmentClient } from './segmentClient';

/** How the design system's components report; the same record on every render. */
export function useKitAnalytics(): KitAnalytics {
  const track = useServiceTrack();
  const screen = useServiceScreen();
  const getScreenEventId = useLazySelector(selectScreenEventId);
  return useMemo(
    () => ({ track, screen, getScreenAnalyticsName: analyticsNameForRoute, getScreenEventId }),
    [track, screen, getScreenEventId],
  );
}

async function track(name: string, properties?: AnalyticsProperties) {
  logger.debug('TRACK call made', { name, properties });
  await getSegmentClient().track(name, { ...properties });
}

/** What the design system's components report through: it sends their own properties only. */
export const useServiceTrack = () => track;

async function screen(screenName: string, properties?: AnalyticsProperties) {
  logger.debug('SCREEN call made', { screenName, properties });
  screenInBranch(screenName);
  await getSegmentClient().screen(screenName, { screenName, ...properties });
}

/** What the design system reports visits to screens and sheets through. */
export const useServiceScreen = () => screen;
