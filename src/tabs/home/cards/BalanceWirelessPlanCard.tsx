import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import { WIRELESS_API_SOURCES } from '@/domain/wireless/endpoints';
import { useGetSubscriptionQuery, useGetWirelessPlanQuery } from '@/domain/wireless/wirelessApi';
import { WirelessPlanCard } from '@/modules/wireless/WirelessPlanCard';
import { WirelessPlanCardSkeleton } from './cardSkeletons';
import { useWirelessL1Queries } from './useWirelessL1Queries';

export function BalanceWirelessPlanCard() {
  const wirelessId = useAppSelector(selectWirelessEnrollmentId) ?? '';
  const options = { skip: !wirelessId };
  const plan = useGetWirelessPlanQuery(
    { wirelessId, source: WIRELESS_API_SOURCES.PLAN_CARD },
    options,
  );
  const subscription = useGetSubscriptionQuery({ wirelessId }, options);
  useRefreshWithHome(useWirelessL1Queries().refetch);
  const open = useOpenRoute('Wireless', { screen: 'WirelessLanding' });
  if (subscription.isLoading || plan.isLoading) return <WirelessPlanCardSkeleton />;
  return (
    <WirelessPlanCard
      variant="root"
      subscription={subscription.currentData}
      availablePlan={plan.currentData}
      onPress={open}
    />
  );
}
