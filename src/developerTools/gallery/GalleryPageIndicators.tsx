import { useState } from 'react';
import { Link } from 'vantu-ui/atoms/Link';
import { NavigationPageIndicator } from 'vantu-ui/molecules/NavigationPageIndicator';
import { GallerySample } from './GallerySample';

const TOTAL_STEPS = 5;

export function GalleryPageIndicators() {
  const [currentStep, setCurrentStep] = useState(2);
  return (
    <GallerySample label="Steps of a flow">
      <NavigationPageIndicator
        totalSteps={TOTAL_STEPS}
        currentStep={currentStep}
        testID="indicator"
      />
      <NavigationPageIndicator totalSteps={3} currentStep={currentStep % 3} product="Invest" />
      <Link
        label="Next step"
        onPress={() => setCurrentStep((currentStep + 1) % TOTAL_STEPS)}
        testID="next"
      />
    </GallerySample>
  );
}
