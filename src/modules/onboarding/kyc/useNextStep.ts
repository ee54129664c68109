import { useNavigation } from '@react-navigation/native';
import { selectApplicationId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useDetermineCoreKYCState } from '@/domain/onboarding/nextScreen/coreKyc';
import { useGetDetermineStateData } from '@/domain/onboarding/nextScreen/determineState';
import type { DetermineStateData } from '@/domain/onboarding/nextScreen/determineStateData';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import type { OnboardingRoutes } from '../routes';

interface Step {
  currPage: keyof OnboardingRoutes;
  editMode?: boolean;
}

type Latest = Pick<DetermineStateData, 'application' | 'profileUserOnboarding' | 'isSsnOptional'>;

/** Gives the way on from a step whose next one depends on what the application still lacks. */
export function useNextStep({ currPage, editMode }: Step) {
  const navigation = useNavigation();
  const applicationId = useAppSelector(selectApplicationId);
  const { getNextCoreKYCRoute } = useDetermineCoreKYCState({ currPage, editMode, applicationId });
  // The history is read when it is needed: the customer may have gone back since this was drawn.
  const { signupState, ...data } = useGetDetermineStateData();
  return (latest: Latest = {}) =>
    openOnboardingRoute(
      navigation,
      // Whoever corrects an answer on the review got there, so a missing tax id holds them up no more.
      getNextCoreKYCRoute({ isSsnOptional: editMode, ...data, ...latest }),
    );
}
