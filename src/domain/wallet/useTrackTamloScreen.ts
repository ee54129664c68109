import { useEffect, useEffectEvent } from 'react';
import { useAnalyticsBottomSheetRoute } from '@/core/analytics/useAnalyticsBottomSheetRoute';
import { baseLogger } from '@/core/logger/baseLogger';

const logger = baseLogger.extend('VANTU Pay');

interface TamloScreenTracking {
  screenLogName: string;
  /** Without it the screen is only logged. */
  screenTrackName?: string;
  screenContext?: string;
}

/** Reports what a customer sees while paying, as it all happens on one screen of the navigation. */
export function useTrackTamloScreen(options: TamloScreenTracking) {
  const { screenLogName, screenTrackName, screenContext = 'PayWithVantu' } = options;
  const reportVisit = useAnalyticsBottomSheetRoute({ screenContext });
  const report = useEffectEvent(() => {
    if (screenTrackName) reportVisit({ name: screenTrackName });
    logger.info(`Navigation state updated to route: ${screenLogName}`);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another name is another view.
  useEffect(() => report(), [screenLogName]);
}
