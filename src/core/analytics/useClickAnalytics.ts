/*
 * Wraps a press handler so that a press is tracked first: for the name "Save" it reports "Save:
 * Clicked". The handler's arguments and result pass through unchanged.
 */
import { useCallback } from 'react';
import type { AnalyticsProperties } from '@/platform/analytics/AnalyticsClient';
import { useAnalyticsTrack } from './useAnalyticsTrack';

type AnalyticsPair = [name: string, properties?: AnalyticsProperties];

/** The handler, reporting each press before it runs; nothing where there is no handler. */
export function useClickAnalytics<Args extends unknown[], Result>(
  analytics?: AnalyticsPair,
  handler?: (...args: Args) => Result,
) {
  const track = useAnalyticsTrack();
  const trackAndHandle = useCallback(
    (...args: Args) => {
      // Not awaited, so a slow report doesn't hold up the handler.
      if (analytics) void track(`${analytics[0]}: Clicked`, analytics[1]);
      return handler?.(...args) as Result;
    },
    [analytics, handler, track],
  );
  return handler && trackAndHandle;
}
