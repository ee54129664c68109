import { useMemo } from 'react';
import type { KitAnalytics } from 'vantu-ui/analytics/AnalyticsContext';
import { useLazySelector } from '@/core/store/hooks';
import { selectScreenEventId } from '@/core/store/slices/analyticsSlice';
import { analyticsNameForRoute } from './analyticsNameForRoute';
import { useServiceScreen } from './useServiceScreen';
import { useServiceTrack } from './useServiceTrack';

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
