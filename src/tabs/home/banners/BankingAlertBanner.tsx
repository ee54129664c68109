import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  getBankingFeaturesWithRestrictedStatus,
  getBankingFeaturesWithServiceOutage,
} from '@/domain/banking/availability/flagLists';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useRefreshWithHome } from '@/domain/l1Queries/refreshHome';
import { useGetPointsFeatureAvailability } from '@/domain/points/useGetPointsFeatureAvailability';
import { BankingFeatureUnavailableBanner } from './BankingFeatureUnavailableBanner';
import { BankingFeatureUnusualActivityBanner } from './BankingFeatureUnusualActivityBanner';
import { BannerPriority, getHighestPriorityBanner } from './getHighestPriorityBanner';
import { PointsUnavailableBulletin } from './PointsUnavailableBulletin';
import { useBankingFeatureAvailabilityAnalytics } from './useBankingFeatureAvailabilityAnalytics';

/** At most one warning, the most urgent. Closing it doesn't bring up the next. */
export function BankingAlertBanner() {
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const { flags, isBankingUserFeatureAvailabilityLoading } = useBankingFeaturesAvailability({
    skip: !isBankingActive,
  });
  useBankingFeatureAvailabilityAnalytics({
    bankingFeatureAvailability: flags,
    isLoading: isBankingUserFeatureAvailabilityLoading,
  });
  const { isPointsOutage, refetch } = useGetPointsFeatureAvailability();
  useRefreshWithHome(() => isPointsOutage && refetch());
  const outages = getBankingFeaturesWithServiceOutage(flags);
  const restrictions = getBankingFeaturesWithRestrictedStatus(flags);
  const banner = getHighestPriorityBanner([
    {
      priority: BannerPriority.FEATURE_UNAVAILABLE,
      show: outages.length > 0,
      component: <BankingFeatureUnavailableBanner features={outages} />,
    },
    {
      priority: BannerPriority.UNUSUAL_ACTIVITY,
      show: restrictions.length > 0,
      component: <BankingFeatureUnusualActivityBanner features={restrictions} />,
    },
    {
      priority: BannerPriority.POINTS_UNAVAILABLE,
      show: isPointsOutage,
      component: <PointsUnavailableBulletin />,
    },
  ]);
  return banner?.component;
}
