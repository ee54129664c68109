import { useEffect, useEffectEvent } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';

/** Reports once that a screen shows what it is for, and again when it shows something else. */
export function useAnalyticsScreen(options: { predicate: boolean; analytics?: AnalyticsPair }) {
  const { predicate, analytics } = options;
  const track = useAnalyticsTrack();
  const report = useEffectEvent(() => {
    if (analytics) void track(...analytics);
  });
  const content = JSON.stringify(analytics);
  useEffect(() => {
    if (predicate && content) report();
  }, [predicate, content]);
}
