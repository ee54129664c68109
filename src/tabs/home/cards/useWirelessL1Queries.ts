import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppStateChange } from '@/core/hooks/useAppStateChange';
import { useAppSelector } from '@/core/store/hooks';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';
import { useGetSubscriptionQuery } from '@/domain/wireless/wirelessApi';

/** Plans change outside the app, as when the eSIM is installed, so coming back to it asks again. */
export function useWirelessL1Queries({ skip = false }: L1Options = {}): L1Status {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const status = combineL1Queries([
    useGetSubscriptionQuery(
      { wirelessId: wirelessId ?? '' },
      { ...L1_QUERY, skip: skip || !wirelessId },
    ),
  ]);
  useAppStateChange({ onForeground: () => void status.refetch() });
  return status;
}
