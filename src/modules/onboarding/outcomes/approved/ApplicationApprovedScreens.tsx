import { usePresentationFromConfig } from '@/components/onboarding/decisionPages/presentation';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { selectIsOnboardingRetail } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingText } from '@/domain/onboarding/submission/getLoadingText';
import { useApplicationApprovedPresentationConfig } from './useApplicationApprovedPresentationConfig';

export const ApplicationApprovedScreen = () => (
  <ApplicationApprovedTemplate skipConstantsQueries={useAppSelector(selectIsOnboardingRetail)} />
);

/** For a partner's customer whose account was opened without an application. */
export const VantuCashAutoLinkedAccountScreen = () => (
  <ApplicationApprovedTemplate skipConstantsQueries />
);

function ApplicationApprovedTemplate({ skipConstantsQueries }: { skipConstantsQueries: boolean }) {
  // Some pages name the rate on savings.
  const { isLoading } = useGetConstantsQuery(undefined, { skip: skipConstantsQueries });
  useLoader({
    isLoading,
    variant: 'opaque',
    loadingText: getLoadingText({ reachedPollingMax: false }),
  });
  return usePresentationFromConfig(useApplicationApprovedPresentationConfig());
}
