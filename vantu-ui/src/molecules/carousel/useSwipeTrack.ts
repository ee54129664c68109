import { useCallback } from 'react';
import type { AnalyticsPair, AnalyticsProperties } from '../../analytics/AnalyticsContext';
import { useTrack } from '../../analytics/useTrack';

export function useSwipeTrack([name, properties]: AnalyticsPair) {
  const track = useTrack();
  return useCallback(
    (index: number, itemName?: string, itemProperties?: AnalyticsProperties, isAuto = false) => {
      if (!name) return;
      track(`${name}: Swiped`, {
        ...properties,
        ...itemProperties,
        ItemIndex: index,
        ItemName: itemName,
        AutoSwipe: isAuto,
      });
    },
    [track, name, properties],
  );
}
