import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { WIRELESS_API_SOURCES } from './endpoints';
import { useGetAvailablePlanQuery } from './wirelessApi';

/**
 * The id of the customer's account with the phone plan: that of the enrollment, or before there is one, that
 * of the sign-up. Who has neither hasn't begun.
 */
export function useWirelessAccount() {
  const enrolled = useAppSelector(selectWirelessEnrollmentId);
  const { data, isError } = useGetAvailablePlanQuery(
    { source: WIRELESS_API_SOURCES.CHECKOUT },
    { skip: enrolled !== undefined },
  );
  return {
    wirelessId: enrolled ?? data?.wireless_id,
    hasNone: !enrolled && data !== undefined && data.wireless_id === undefined,
    hasFailed: isError && !data,
  };
}
