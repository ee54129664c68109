import { type ReactElement, useState } from 'react';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Bulletin } from 'vantu-ui/molecules/cards/Bulletin';
import { PointsUnavailableBulletin } from '@/components/points/PointsUnavailableBulletin';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type BankingAvailabilityFlagKey,
  getBankingFeaturesWithRestrictedStatus,
  getBankingFeaturesWithServiceOutage,
} from '@/domain/banking/availability/availabilityFlags';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useRefreshWithHome } from '@/domain/home/refreshHome';
import { useGetPointsFeatureAvailability } from '@/domain/points/pointsApi';
import { BankingFeatureUnusualActivityBanner } from './BankingFeatureUnusualActivityBanner';
import { useBankingFeatureAvailabilityAnalytics } from './useBankingFeatureAvailabilityAnalytics';
import './strings';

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

/** Lower is more urgent. */
export const BannerPriority = {
  FEATURE_UNAVAILABLE: 0,
  UNUSUAL_ACTIVITY: 1,
  POINTS_UNAVAILABLE: 2,
  CASH_ADVANCE_DELINQUENT: 3,
} as const;

export type BannerPriority = (typeof BannerPriority)[keyof typeof BannerPriority];

type BannerCandidate = { priority: BannerPriority; show: boolean; component: ReactElement };

/** Of several as urgent as each other, the first. */
export const getHighestPriorityBanner = (
  candidates: BannerCandidate[],
): BannerCandidate | undefined =>
  candidates.filter(({ show }) => show).sort((a, b) => a.priority - b.priority)[0];

type FeaturesProps = { features: BankingAvailabilityFlagKey[] };

function BankingFeatureUnavailableBanner({ features }: FeaturesProps) {
  const [isClosed, setIsClosed] = useState(false);
  if (isClosed) return null;
  return (
    <AnimatedBox>
      <Bulletin
        header={templateTs1('bankingFeatureUnavailableBannerHeader')}
        subheader={templateTs1('bankingFeatureUnavailableBannerSubheader')}
        icon="CardLostStolen"
        backgroundColor="gray800"
        analytics={['BankingFeatureUnavailableBanner', { features }]}
        onClose={() => setIsClosed(true)}
        testID="balance-feature-unavailable"
      />
    </AnimatedBox>
  );
}
