import { useCallback, useRef } from 'react';
import { type AnalyticsPair, useScreen, useTrack } from '../../analytics/AnalyticsContext';

/** Reports a sheet as a screen when it opens, and its end; not its moves between two heights. */
export function useTrackSheetOpen(analytics: AnalyticsPair) {
  const screen = useScreen();
  const track = useTrack();
  const wasOpen = useRef(false);
  const [name, properties] = analytics;

  const onChange = useCallback(
    (index: number) => {
      if (!name) return;
      const isOpen = index !== -1;
      if (isOpen && !wasOpen.current) screen(name, { ...properties });
      if (!isOpen && wasOpen.current) track(`${name}: Dismissed`, { ...properties });
      wasOpen.current = isOpen;
    },
    [name, properties, screen, track],
  );
  return { onChange };
}
