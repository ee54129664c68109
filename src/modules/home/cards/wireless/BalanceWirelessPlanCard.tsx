import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { WIRELESS_API_SOURCES } from '@/modules/wireless/endpoints';
import { WirelessPlanCard } from '@/modules/wireless/WirelessPlanCard';
import { useGetSubscriptionQuery, useGetWirelessPlanQuery } from '@/modules/wireless/wirelessApi';
import { useRefreshWithHome } from '../../firstLevel/refreshHome';
import { useWirelessL1Queries } from '../../firstLevel/useWirelessL1Queries';
import { WirelessPlanCardSkeleton } from './WirelessPlanCardSkeleton';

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
