import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { useAppSelector } from '@/core/store/hooks';
import { selectAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';

/** Reports a step of the merge, with where the customer came from. */
export function useTrackMerge() {
  const origin = useAppSelector(selectAccountRecoveryMergeEntryPoint);
  const track = useAnalyticsTrack();
  return {
    origin,
    trackMerge: (event: string, details: { error?: unknown } = {}) =>
      void track('AccountRecoveryMerge', { origin, ...details, event }),
  };
}
