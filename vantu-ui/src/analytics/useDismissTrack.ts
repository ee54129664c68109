import { useCallback } from 'react';
import type { AnalyticsPair, AnalyticsProperties } from './AnalyticsContext';
import { useTrack } from './useTrack';

export function useDismissTrack([eventName, properties]: AnalyticsPair) {
  const track = useTrack();
  return useCallback(
    (extra?: AnalyticsProperties) => {
      if (eventName) track(`${eventName}: Dismissed`, { ...properties, ...extra });
    },
    [track, eventName, properties],
  );
}
