import { useRoute } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { chooseStepScreens } from '@/core/onboarding/chooseStepScreens';
import {
  selectApplicationPerson,
  selectOnboardingFrontDoor,
} from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetPartner, useGetProduct } from '@/domain/onboarding/onboardingProducts';

/** How far the application has come; nothing where a single answer is corrected. */
export function OnboardingProgressBar({ editMode = false }: { editMode?: boolean }) {
  const { progressBar } = useOnboardingNavigationProgress();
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
  const isFrontDoorEnabled = useBooleanFlag('onboarding-fe-front-door-enabled') ?? false;

  const steps = chooseStepScreens({
    product,
    isProductFromIntent,
    person,
    partner,
    isFrontDoorEnabled,
    hasVisitedFrontDoor: visited,
    isGettingKYCRoute,
  });
  const currentStep = steps.indexOf(name);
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
