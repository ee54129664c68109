import { useSendOnboardingExperimentDataToAnalytics } from './useSendOnboardingExperimentDataToAnalytics';
import { useSetDatdogSampleRate } from './useSetDatdogSampleRate';

/** What lives as long as the app, whichever root stack shows. */
export function BackgroundWork() {
  useSetDatdogSampleRate();
  useSendOnboardingExperimentDataToAnalytics();
  return null;
}
