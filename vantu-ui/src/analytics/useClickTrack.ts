import { useCallback } from 'react';
import type { AnalyticsPair, AnalyticsProperties } from './AnalyticsContext';
import { useTrack } from './useTrack';

export function useClickTrack(analytics?: AnalyticsPair) {
  const track = useTrack();
  const [eventName, properties] = analytics ?? [];
  return useCallback(
    (extra?: AnalyticsProperties) => {
      if (eventName) track(`${eventName}: Clicked`, { ...properties, ...extra });
    },
    [track, eventName, properties],
  );
}
