import { useNavigation } from '@react-navigation/native';
import type { OnboardingApplication } from '@/core/onboarding/OnboardingApplication';
import { selectIsOrganicOnboardingFlow } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useDetermineState, useGetDetermineStateData } from '../nextScreen/determineState';
import { openOnboardingRoute } from '../nextScreen/openOnboardingRoute';
import { useHandleOrganicDecisioning } from './useHandleOrganicDecisioning';

/** Leads to what follows a decision; those whom a partner sent, or who hold a product, go other ways. */
export function useOpenOutcome() {
  const navigation = useNavigation();
  const isOrganic = useAppSelector(selectIsOrganicOnboardingFlow);
  const handleOrganicDecisioning = useHandleOrganicDecisioning();
  const { getNextRoute } = useDetermineState();
  const data = useGetDetermineStateData();

  return async (application: OnboardingApplication) => {
    if (isOrganic) {
      await handleOrganicDecisioning({
        applicationStatus: application.status,
        decisionedApplication: application,
      });
    } else {
      openOnboardingRoute(navigation, getNextRoute({ ...data, application }));
    }
  };
}
