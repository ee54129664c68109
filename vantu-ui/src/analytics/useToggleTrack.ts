import { useCallback } from 'react';
import type { AnalyticsPair } from './AnalyticsContext';
import { useClickTrack } from './useClickTrack';

export function useToggleTrack(analytics: AnalyticsPair) {
  const trackClick = useClickTrack(analytics);
  return useCallback(
    (enabled: boolean) => trackClick({ Status: enabled ? 'Enabled' : 'Disabled' }),
    [trackClick],
  );
}
