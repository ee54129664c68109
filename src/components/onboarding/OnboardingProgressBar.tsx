/*
 * Shows how far the applicant is among the onboarding screens, or nothing at all. The hook gathers
 * the route, the product, the person, the partner and the front-door state, lets chooseStepScreens
 * work out the list of steps from them, and looks up the current step in it. The component then
 * only decides whether the finished indicator shows.
 */
import { useRoute } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { chooseStepScreens, stepOfScreen } from '@/core/onboarding/chooseStepScreens';
import {
  selectApplicationPerson,
  selectOnboardingFrontDoor,
  selectOnboardingState,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPartner, useGetProduct } from '@/domain/onboarding/onboardingProducts';

/** How far the application has come; nothing where a single answer is corrected. */
export function OnboardingProgressBar({ editMode = false }: { editMode?: boolean }) {
  const { progressBar } = useOnboardingNavigationProgress();
  // The hook has already run here whatever editMode says, so the order of hooks stays the same
  // when it changes.
  if (editMode || !progressBar) return null;
  return (
    <Box alignItems="center" marginBottom="tiny">
      {progressBar}
    </Box>
  );
}

function useOnboardingNavigationProgress() {
  const { name } = useRoute();
  const { product, uiProduct, isProductFromIntent } = useGetProduct();
  const { partner } = useGetPartner();
  const person = useAppSelector(selectApplicationPerson);
  const { visited = false, isGettingKYCRoute = false } = useAppSelector(selectOnboardingFrontDoor);
  const { visitedPages } = useAppSelector(selectOnboardingState);
  const isFrontDoorEnabled = useBooleanFlag('onboarding-fe-front-door-enabled') ?? false;

  const current = stepOfScreen(name);
  const steps = chooseStepScreens({
    product,
    isProductFromIntent,
    person,
    partner,
    isFrontDoorEnabled,
    hasVisitedFrontDoor: visited,
    isGettingKYCRoute,
    seen: [...visitedPages, current],
  });
  // Counted from 0, with -1 for a screen outside the list: the third of five steps gives
  // currentStep 2 and totalSteps 5, and -1 gives no bar.
  const currentStep = steps.indexOf(current);
  return {
    progressBar:
      currentStep < 0 ? undefined : (
        <NavigationPageIndicator
          totalSteps={steps.length}
          currentStep={currentStep}
          product={uiProduct}
          testID="onboarding-progress-bar"
        />
      ),
  };
}
