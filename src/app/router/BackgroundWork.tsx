import { useIsPlusUser } from '@/core/managers/useIsPlusUser';
import { useSendOnboardingExperimentDataToAnalytics } from './useSendOnboardingExperimentDataToAnalytics';
import { useSetDatdogSampleRate } from './useSetDatdogSampleRate';

/** What lives as long as the app, whichever root stack shows. */
export function BackgroundWork() {
  useSetDatdogSampleRate();
  useSendOnboardingExperimentDataToAnalytics();
  // Screens that open later find the answer at hand.
  useIsPlusUser({});
  return null;
}
